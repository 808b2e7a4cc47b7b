/** What an investor has to do with the mails of BSE; a point between asterisks is an important one. */
export const instructions = [
  {
    picture: 'instruction-mail.svg',
    title: 'Open the mail from BSE',
    points: [
      'BSE writes to the e-mail address that you have given in your registration.',
      'Look into the folder for unwanted mail too.',
      '*The link in the mail counts for five days.*',
    ],
  },
  {
    picture: 'instruction-confirm.svg',
    title: 'Confirm your registration',
    points: [
      'Check your name and the last digits of your bank account.',
      '*Everybody who holds with you gets a mail too.*',
    ],
  },
  {
    picture: 'instruction-done.svg',
    title: 'Place your first order',
    points: ['Come back to the app: it knows within a minute that you are registered.'],
  },
];
