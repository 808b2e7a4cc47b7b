/*
 * Answers the app's requests about loans against fund holdings, from opting in to the list of
 * transactions. The opt-in has a fixed order: send-otp hands out a referenceId, verify-otp adds it
 * to state.loans.verified, and create-las-client registers the client only with a reference found
 * there. The token for the partner's pages and the dashboard summary then depend on
 * state.loans.find knowing the client. The summary joins the client's folios, the register entry
 * and the credit line, if there is one, into a single answer. The steps share nothing but
 * state.loans, so a later step sees an earlier one only through it.
 */
import dayjs from 'dayjs';

import { accepted, forClient, refused, takes, type Call, type Endpoints } from '../endpoint';
import type { Client } from '../data/people';
import { grouped } from '../money/amounts';
import { owedOn } from '../money/wealth';
import { pdf } from '../pdf';
import { anyText, clientBy, day, digits, json, mobile, oneOf, pan, text, who, whole, yesOrNo } from '../takes';

/**
 * Each path below is built from this prefix, so changing it moves the whole group at once.
 */
const under = '/kestraN/las/v1';

/**
 * Refusals here carry a boolean status and a message. The dashboard and the transaction list use
 * refused and accepted instead, so the two styles should not be swapped without checking what the
 * app reads.
 */
const no = (message: string) => ({ status: false, message });

const wrongCode = 'The OTP is not correct. Please check it or ask for a new one.';

/**
 * Registration and the dashboard both hand out these links, so they are built in one place. They
 * start with the outside address of the current call, which is why the function needs the call and
 * cannot be a constant.
 */
function linksFor({ outside }: Call) {
  const page = (name: string) => `${outside}/loans/${name}?from=app`;
  return {
    kyc_verification: page('kyc'),
    withdraw: page('withdraw'),
    payment: page('payment'),
    manageLimit: page('limit'),
  };
}

/**
 * Expects a client who has opted in, which the dashboard endpoint checks first. It still reads the
 * register entry with optional chaining, so a missing entry counts as not checked instead of
 * throwing.
 */
function summaryOf(client: Client, call: Call) {
  const { loans, portfolio } = call.state;
  const known = loans.find(client);
  const line = loans.lineOf(client);
  const own = portfolio.folios.filter((folio) => folio.client === client.id);
  // The worth covers the client's own folios, pledged or not, and half of it becomes the available
  // limit. Folios worth 300,001 give Math.round(150,000.5), which is 150,001.
  const worth = loans.worth(own.map(({ number }) => number));
  // Without a credit line the test gives undefined, so no folio counts as pledged and
  // pledgedPortfolioItems is an empty list.
  const pledged = own.filter(({ number }) => line?.folios.includes(number));
  // The credit details take one of three shapes: a full ACTIVE record when a line exists, a short
  // APPROVED_NOT_DISBURSED record when the client is only checked, and an empty object otherwise.
  // The available and overused amounts are both held at zero or more: with a limit of 50,000 and
  // 52,000 drawn they are 0 and 2,000. Interest falls due on the 5th of next month, and the month
  // is added before the day is set, so 20 March gives 5 April.
  return {
    optinedInVM: known?.isChecked ?? false,
    redirectionLinks: linksFor(call),
    leadStatusDetails: {
      applicationStatus: known?.isChecked ? 'limit_approved' : 'identity_check_pending',
      processingCharges: 999,
      currentApplicableInterestRate: 10.5,
      fetchedPortfolioAmount: worth,
      availableLimit: Math.round(worth / 2),
      pledgedPortfolioAmount: 0,
      pledgedLimit: 0,
    },
    creditDetails: line
      ? {
          creditStatus: 'ACTIVE',
          lenderName: line.lender,
          lenderCreditId: line.number,
          currentApplicableInterestRate: line.rate,
          totalCreditAmount: line.limit,
          availableCreditAmount: Math.max(0, line.limit - line.drawn),
          pledgedPortfolioAmount: loans.worth(line.folios),
          principalOutStandingAmount: line.drawn,
          overUtilizationAmount: Math.max(0, line.drawn - line.limit),
          interestDueAmount: line.interestDue,
          chargesDueAmount: line.chargesDue,
          interestDueDate: portfolio.today.add(1, 'month').date(5).format('YYYY-MM-DD'),
          renewalDate: portfolio.today.add(10, 'month').format('YYYY-MM-DD'),
        }
      : known?.isChecked
        ? {
            creditStatus: 'APPROVED_NOT_DISBURSED',
            lenderName: 'Mahanadi Finance Ltd',
            currentApplicableInterestRate: 10.5,
          }
        : {},
    funds_data: {
      pledgedPortfolioItems: pledged.map((folio) => ({
        schemeName: folio.scheme.name,
        amcName: `${folio.scheme.fundHouse} Mutual Fund`,
        folioNo: folio.number,
        totalAvailableUnits: portfolio.holding(folio).units.toFixed(3),
        assetRepository: 'Sample Registrar',
        isinNo: `INF${folio.scheme.code}01`,
      })),
    },
    outstanding: line && owedOn(line),
  };
}

/** Loans against funds, through the platform's partner. */
export const loans: Endpoints = {
  [`${under}/check-partner-optined`]: takes(
    json({ arn_id: whole, include_data: yesOrNo }),
    ({ fields, state }) =>
      state.distributor(fields.number('arn_id'))?.hasMoreToOffer
        ? { status: true }
        : no('This distributor does not offer loans against funds.'),
    no,
  ),

  [`${under}/check-client-optined`]: takes(
    json({ ...clientBy('arn_id', 'clientId'), include_data: yesOrNo }),
    forClient('arn_id', 'clientId', (client, { state }) => {
      const known = state.loans.find(client);
      if (!known) return no('You have not opted in for loans against funds.');
      // The date of birth is split as text, so the day keeps its leading zero: 1985-03-07 gives 07
      // as the day.
      const [year, month, day] = client.born.split('-');
      const born = new Date(Number(year), Number(month) - 1).toLocaleString('en-GB', { month: 'short' });
      return {
        status: true,
        data: {
          personalDetails: { fullName: client.name },
          voltCustomerCode: `DZ${client.id}`,
          mobileNumber: client.mobile,
          email: client.email,
          pan: client.pan,
          dob: `${day}-${born}-${year}`,
          createdAt: known.since,
        },
      };
    }),
    no,
  ),

  [`${under}/send-otp`]: takes(
    json({ identifierValue: digits, identifierType: oneOf('PHONE_NUMBER') }),
    ({ fields, state, log }) => {
      const number = fields.text('identifierValue');
      // The form only asks for digits; the length is checked here. An anchored pattern is used so
      // that a longer number is refused rather than cut.
      if (!/^\d{10}$/.test(number)) return no('Please enter a mobile number of 10 digits.');
      // The mobile number is part of the reference because create-las-client later compares this
      // prefix with the number it is given. The time in milliseconds tells apart requests made for
      // the same number at different moments.
      const referenceId = `LAS-${number}-${Date.now()}`;
      // sendOneTimePassword is called while this text is being built, so issuing the password
      // depends on this statement and not just the log entry.
      log(`One-time password for a loan of ${number}: ${state.sendOneTimePassword(referenceId)}`);
      return { status: true, message: `We have sent an OTP to ${number}.`, data: { referenceId } };
    },
    no,
  ),

  [`${under}/verify-otp`]: takes(
    json({ otp: anyText, referenceId: text }),
    ({ fields, state }) => {
      const reference = fields.text('referenceId');
      // The password is checked against the reference it was issued for, so a code belonging to
      // another request does not pass.
      if (!state.isOneTimePassword(reference, fields.text('otp'))) return no(wrongCode);
      // This set is the only thing that carries the result of the check over to create-las-client.
      // It must be filled after the check above, never before it.
      state.loans.verified.add(reference);
      return { status: true, message: 'Your number is verified.' };
    },
    no,
  ),

  [`${under}/create-las-client`]: takes(
    json({ ...who, fullName: text, pan, dob: day('DD-MMM-YYYY'), mobileNumber: mobile, referenceId: text }),
    forClient('arnId', 'clientId', (client, call) => {
      const { fields, state } = call;
      const reference = fields.text('referenceId');
      // Two things must hold: the reference was verified, and it was issued for the mobile number
      // now given. Without the prefix test, a reference verified for one number could be used to
      // register another.
      if (!state.loans.verified.has(reference) || !reference.startsWith(`LAS-${fields.text('mobileNumber')}-`)) {
        return no('Please verify this mobile number first.');
      }
      // Mismatches of PAN and date of birth are reported under violationMessages, not under
      // message as in the refusal above.
      if (fields.text('pan') !== client.pan) {
        return { status: false, violationMessages: 'This PAN is not the one of your folios.' };
      }
      // The stored date is brought into the form the app sends, so the two can be compared as
      // text: 1985-03-07 becomes 07-Mar-1985.
      if (fields.text('dob') !== dayjs(client.born).format('DD-MMM-YYYY')) {
        return { status: false, violationMessages: 'The date of birth is not the one of this PAN.' };
      }
      // Registration comes last, so a request that fails one of the checks leaves the register as
      // it was.
      state.loans.register(client);
      return { status: true, redirectionLinks: linksFor(call) };
    }),
    no,
  ),

  [`${under}/generate-sso`]: takes(
    json(who),
    forClient('arnId', 'clientId', (client, { state }) =>
      state.loans.find(client)
        ? { status: true, sso_token: state.loans.tokenFor(client) }
        : { status: false, message: 'Please opt in first.', msg: 'Please opt in first.' },
    ),
    no,
  ),

  [`${under}/client-dashboard-summary`]: takes(
    json(who),
    forClient('arnId', 'clientId', (client, call) =>
      call.state.loans.find(client)
        ? { status: true, data: summaryOf(client, call) }
        : refused('You have not opted in for loans against funds.'),
    ),
  ),

  [`${under}/get-transactions`]: takes(
    json({ ...who, fromDate: day('YYYY-MM-DD'), toDate: day('YYYY-MM-DD'), format: oneOf('JSON', 'PDF') }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      // Both formats are made from this one list, so the PDF and the JSON answer cover the same
      // transactions.
      const list = state.loans.log(client, fields.text('fromDate'), fields.text('toDate'));
      if (fields.text('format') === 'PDF') {
        // The first ten characters of the time are its date, so 2024-03-07T10:15:00 is printed as
        // 2024-03-07.
        const rows = list.map(({ kind, amount, at }) => [at.slice(0, 10), kind, `₹${grouped(amount)}`]);
        return accepted({ base64pdf: pdf('Loan transactions', rows).toString('base64') });
      }
      // A withdrawal is shown as a DEBIT and every other kind as a CREDIT described as a payment,
      // so a new kind of transaction would need its own case here. One moment serves as both the
      // settled and the created time.
      return accepted({
        transactionList: list.map(({ kind, amount, at, number }) => ({
          description: kind === 'Withdrawal' ? 'Withdrawal to bank account' : 'Payment received',
          amount,
          transactionId: number,
          transactionStatus: 'SUCCESS',
          transactionType: kind === 'Withdrawal' ? 'DEBIT' : 'CREDIT',
          settledOn: at,
          createdOn: at,
        })),
      });
    }),
  ),
};
