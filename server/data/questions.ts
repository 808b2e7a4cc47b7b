/**
 * Holds the questions and answers as one flat list, in which an entry carries its text and, for
 * the loan product, the mark `volt`. The texts are written as bare pairs in groups, and `about`
 * turns a group into entries that share one mark. The groups are spread one after the other when
 * the module loads, so the general questions come first and the loan's follow in the order in
 * which they are written. Nothing is sorted or filtered here: whoever wants one product's
 * questions picks them by `module`.
 */
export interface FrequentQuestion {
  /** The product that it is about; none for the app itself. */
  module?: 'volt';
  /**
   * Plain text with typographic quotes and apostrophes, and no markup. An entry has no id, so
   * apart from its place in the list the wording is what tells it from the others; a reworded
   * question no longer matches a search for the old words.
   */
  question: string;
  /**
   * Also plain text. Rules and menu paths are written out by hand here, such as “up to half the
   * value of equity funds” or “Choose More, then Capital Gain”. They are not worked out from other
   * data, so when a limit or a label changes, the answer has to be changed along with it.
   */
  answer: string;
}

/**
 * The question comes first. Both places are strings, so the compiler notices a pair with a part
 * too few or too many, but not one whose parts are swapped. The names in the tuple are labels for
 * the reader and have no effect when the code runs.
 */
type Pair = [question: string, answer: string];

/**
 * Takes the mark's type from the interface, so a new product has to be added to `module` there
 * before a group can use it. The mark has no default: a general group passes `undefined` outright
 * and cannot lose its mark by oversight. For example, `about('volt', [['Is there a charge for
 * paying back early?', 'No.']])` gives one entry with `module: 'volt'` and the answer 'No.'. In a
 * general entry the key `module` exists with the value `undefined`, and `JSON.stringify` leaves it
 * out.
 */
const about = (module: FrequentQuestion['module'], pairs: Pair[]): FrequentQuestion[] =>
  pairs.map(([question, answer]) => ({ module, question, answer }));

// prettier-ignore
export const frequentQuestions: FrequentQuestion[] = [
  ...about(undefined, [
    ['How do I start a SIP?', 'Choose Transact, then the way you invest, pick a fund, and enter amount and day. The first instalment goes out at least a week later.'],
    ['How do I stop a SIP?', 'Open the SIP in your order book and choose Cancel. An instalment that is due within the next days still goes out.'],
    ['Can I change the amount of a SIP?', 'Stop the SIP and start a new one with the other amount. What you hold already stays as it is.'],
    ['What does XIRR tell me?', 'Your return per year, with each payment counted from its own day. It suits SIPs better than the absolute return.'],
    ['What does absolute return tell me?', 'Your gain in per cent of what you have paid in, however long it took.'],
    ['When do I get the units of a purchase?', 'Usually on the next working day, as soon as the fund house has your money and has set the NAV.'],
    ['Which NAV does my order get?', 'The NAV of the day on which your money reaches the fund house before its closing time.'],
    ['How long does a redemption take?', 'Liquid funds pay on the next working day, most others within two or three.'],
    ['Can I withdraw money at once?', 'Yes, from a liquid fund that takes part in the instant withdrawal. The money is in your bank account within minutes.'],
    ['Why does my portfolio show yesterday’s value?', 'Fund houses publish their NAVs late in the evening. Your figures follow during the night.'],
    ['Why is a fund missing in my portfolio?', 'You may have bought it elsewhere. Upload your consolidated account statement, and it appears beside the others.'],
    ['How do I see my family’s investments?', 'The head of the family sees everybody’s folios. Ask your distributor to add a member.'],
    ['How do I get my capital gain report?', 'Choose More, then Capital Gain, a member and the financial year. You can open the report or share it.'],
    ['How do I get my tax package?', 'Choose More, then Tax Package. It is also sent to you by mail.'],
    ['What does “with indexation” mean?', 'The purchase price is raised by inflation before the gain is worked out, where the tax rules allow it.'],
    ['How do I change my login password?', 'Open the menu, then Settings, then Change Login Password. All other phones are signed out.'],
    ['How do I change my PIN?', 'Open the menu, then Settings, then Change Pin. The PIN belongs to this phone alone.'],
    ['I forgot my PIN. What now?', 'Choose “Forgot PIN?” and sign in with your username and password. Then you set a new one.'],
    ['Can I unlock the app with my finger?', 'Yes, if your phone has a sensor. Switch it on under Settings.'],
    ['Is my money safe if I lose my phone?', 'The app is locked with your PIN, and money only ever goes to your own bank account. Sign in elsewhere and change your password.'],
    ['How do I change my bank account?', 'Contact your distributor. The registrar needs a form and a cancelled cheque.'],
    ['How do I change my address?', 'Your address comes from your KYC record. Your distributor helps you to update it there.'],
    ['How do I add a nominee?', 'You can name up to three when you register with an exchange. For folios you have already, ask your distributor.'],
    ['What is KYC?', 'The check of your identity that the law asks for once, before your first investment.'],
    ['How long does video KYC take?', 'About ten minutes. Keep your PAN card, proof of address and a white sheet of paper at hand.'],
    ['What is a mandate?', 'Your permission to the bank to pay SIP instalments by itself, up to a limit that you set.'],
    ['Why was my SIP instalment not paid?', 'Mostly because the account did not hold enough, or the mandate’s limit is lower than the instalment.'],
    ['What does it cost to use this app?', 'Nothing. Your distributor is paid by the fund houses.'],
    ['How do I plan a goal?', 'Open Aimvane. Send the fact finder to your distributor, who sets up the goal with you.'],
    ['Can I invest for my child?', 'Yes, with you as guardian. The folio passes to your child at 18.'],
  ]),
  ...about('volt', [
    ['What is a loan against mutual funds?', 'You pledge units and get a credit line for them. The units stay yours and go on earning.'],
    ['How much can I borrow?', 'Up to half the value of equity funds, and up to four fifths of debt funds.'],
    ['What interest do I pay?', 'Only for the amount that you have drawn, for as long as you use it.'],
    ['How fast do I get the money?', 'Once the units are pledged, within a few hours.'],
    ['Which funds can I pledge?', 'Most open funds of the large fund houses. The app shows yours with their limits.'],
    ['Can I pledge units with a lock-in?', 'No. Tax savers, for instance, cannot be pledged before three years have passed.'],
    ['Can I go on with my SIP?', 'Yes. New units are not pledged by themselves.'],
    ['Can I sell pledged units?', 'Release them first. That needs as much of the loan paid back as they secure.'],
    ['How do I pay back?', 'Whenever you like, in parts or at once, from the loan’s page in this app.'],
    ['Is there a charge for paying back early?', 'No.'],
    ['What happens when the market falls?', 'Your limit falls with it. If you have drawn more, you pay back the difference or pledge more units.'],
    ['Does the loan show in my credit record?', 'Yes, like any other loan.'],
    ['Who gives the loan?', 'A registered lender that works with the platform. Its name stands in your agreement.'],
    ['Can two holders pledge together?', 'Only folios with a single holder can be pledged in the app.'],
    ['How do I close the credit line?', 'Pay back what is drawn, then release all units. The line ends by itself.'],
  ]),
];
