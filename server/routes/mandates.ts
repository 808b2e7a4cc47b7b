/*
 * Answers requests about the bank mandates that pay for instalments, and about the client's
 * registrations and bank accounts used with BSE. Mandates hang on a BSE client code and not on the
 * client, so the mandate list first finds the client's registrations and then collects the
 * mandates of their codes. A new mandate is made by state.mandates.ask, which is given the request
 * together with the client's registrations and accounts. Links for authenticating a mandate or a
 * nominee are built from the outside address of the call.
 */
import type { Mandate } from '../data/mandates';
import { accepted, forClient, refused, takes, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { mandateName } from '../orders/mandates';
import { day, decimal, digits, empty, form, oneOf, text, whole } from '../takes';

/**
 * Both dates of a mandate are shown this way, for instance 07 Mar 2024, while requests for a new
 * mandate send theirs as YYYY-MM-DD.
 */
const shownDay = 'DD MMM YYYY';

/**
 * Takes the call first and returns the function that converts one mandate, so recordOf(call) can
 * be passed straight to map. The authentication link is filled only while the mandate waits for
 * the client; in any other status it is an empty text.
 */
const recordOf =
  ({ outside }: Call) =>
  ({ id, type, status, from, to, bank, number }: Mandate) => ({
    mandate_id: id,
    mandate_type: type,
    status,
    from_date: from.format(shownDay),
    to_date: to.format(shownDay),
    bank_name: bank,
    bank_ac_no: number,
    auth_link: status === 'WAITING FOR CLIENT AUTHENTICATION' ? `${outside}/bse/mandate?id=${id}` : '',
  });

/** The mandates from which a client's instalments can be paid. */
const payable: Endpoint = ({ fields, state }) => {
  // Of the payer's fields only the BSE client code is read here; the others are just checked by
  // the form.
  const mandates = state.mandates.payableFor(fields.text('bseClientCode'));
  // An empty result is refused with a message, whereas bse-mandate-list accepts it and returns an
  // empty list.
  if (!mandates.length) return refused('No mandate is registered.');
  // Only an approved mandate gets a status text. One in another status is still listed, with the
  // status left blank.
  return accepted(
    mandates.map((mandate) => ({
      mandateId: mandate.id,
      mandateIdValues: mandateName(mandate),
      mandateStatus: mandate.status === 'APPROVED' ? 'Approved' : '',
    })),
  );
};

/**
 * The keys are the holding codes stored with a registration. get-bse-client-detail looks them up
 * directly, so a new code needs an entry here or its moh would be undefined.
 */
const holdingNames = { SI: 'SINGLE', JO: 'JOINT', AS: 'ANYONE OR SURVIVOR' };

/**
 * Two paths answer the same question, so they share this form as well as the handler, and a change
 * to either reaches both.
 */
const payer = { arnId: whole, clientId: whole, bseClientCode: text, bseMemberId: text, sipType: oneOf('XSIP') };

/** Bank mandates, and who is registered with BSE. */
export const mandates: Endpoints = {
  '/api/api/get-mandate-id': takes(form(payer), payable),
  '/api/transact-online/get-mandate-id': takes(form(payer), payable),

  '/api/api/bse-mandate-list': takes(
    form({ arnId: whole, clientId: whole, memberId: text }),
    forClient('arnId', 'clientId', (client, call) => {
      // A client can have registrations with other exchanges or under other members, so all three
      // conditions are needed. The registration's client is renamed to id because client already
      // names the person asking.
      const own = call.state.registrations.filter(
        ({ exchange, client: id, member }) =>
          exchange === 'BSE' && id === client.id && member === call.fields.text('memberId'),
      );
      // The mandates of several codes are joined into one flat list: two codes with two mandates
      // and one give three records. No matching registration gives an empty list.
      return accepted(own.flatMap(({ code }) => call.state.mandates.of(code)).map(recordOf(call)));
    }),
  ),

  '/api/bse-api/bse-bank-details-by-ac-no': takes(
    form({ arn_id: whole, client_id: whole }),
    forClient('arn_id', 'client_id', (client, { state }) => {
      const own = state.accountsOf(client);
      // Having no account is answered as a refusal, so the app gets a reason instead of an empty
      // list.
      if (!own.length) return refused('No bank account is registered.');
      return accepted(own.map(({ number, ifsc, kind }) => ({ ac_no: number, ifsc_code: ifsc, ac_type: kind })));
    }),
  ),

  '/api/bse-api/generate-bse-mandate': takes(
    form({
      arn_id: whole,
      client_id: whole,
      bse_client_code: text,
      bse_member_id: text,
      bank_account_num: digits,
      mandate_amount: decimal,
      mandate_ac_type: text,
      mandate_ifsc_code: text,
      mandate_type: oneOf('N'),
      mandate_micr_code: empty,
      mandate_start_date: day('YYYY-MM-DD'),
      mandate_end_date: day('YYYY-MM-DD'),
    }),
    forClient('arn_id', 'client_id', (client, { fields, state }) => {
      // The desk gets the registrations and accounts of the client who is asking, not a free
      // choice from the request.
      const mandate = state.mandates.ask(fields, state.registrationsFor(client, 'BSE'), state.accountsOf(client));
      // ask returns either the new mandate or a text with the reason why there is none, so the
      // type has to be tested before the id is read.
      if (typeof mandate === 'string') return refused(mandate);
      return { status: 1, msg: `Mandate ${mandate.id} is generated. Please authenticate it.` };
    }),
  ),

  '/api/api/get-bse-client-detail': takes(
    form({ arnId: whole, clientId: whole }),
    forClient('arnId', 'clientId', (client, { state, outside }) =>
      accepted(
        state.registrations
          .filter(({ exchange, client: id }) => exchange === 'BSE' && id === client.id)
          .map(({ code, member, holding, nominees = [] }) => ({
            name: client.name,
            clientId: Number(client.id),
            member_id: member,
            clientcode: code,
            moh: holdingNames[holding],
            auth_msg: nominees.length ? 'Your nominees have not been verified yet.' : '',
            nominee_link: {
              link: nominees.map((name) => `${outside}/bse/nominee?${new URLSearchParams({ code, name })}`),
            },
          })),
      ),
    ),
  ),
};
