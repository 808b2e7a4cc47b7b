/*
 * Takes in a client's statement of holdings elsewhere and reports on them. An upload passes its
 * checks and then goes to state.takeStatement; the reports read state.heldAway, a portfolio apart
 * from state.portfolio, and hand it to the same money functions. Until there are folios in it for
 * a client, the report is refused. Members of the family are listed by the first endpoint, but
 * each report covers one client.
 */
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { figuresOf } from '../money/figures';
import { folioRecord, folioTransactions } from '../money/folios';
import { anyText, clientBy, file, form, oneOf, text, who } from '../takes';

/**
 * Adds the msgType that the upload answer carries on success too, so both outcomes have a heading
 * and a message.
 */
const notAccepted = (msg: string) => ({ ...refused(msg), msgType: 'Statement not accepted' });

/** What clients hold with other distributors, read from the statements that they send. */
export const heldAway: Endpoints = {
  '/api/api/get-client-details': takes(
    form({ ...who, clientType: oneOf('all') }),
    forClient('arnId', 'clientId', (client, { state }) =>
      accepted(
        state.membersFor(client).map(({ id, name, pan }) => ({ clientID: id, clientName: name, clientPan: pan })),
      ),
    ),
  ),

  '/kestraN/cas/upload-cas-pdf': takes(
    form({ ...clientBy('arn_id', 'client_id'), password: anyText, file: file(/pdf$/) }),
    forClient('arn_id', 'client_id', (client, { fields, state }) => {
      // Looks at the content itself: a PDF begins with the five characters "%PDF-". A request
      // without a file gives undefined here and is refused in the same way.
      const isPDF = fields.file('file')?.bytes.subarray(0, 5).toString() === '%PDF-';
      if (!isPDF) return notAccepted('Please choose the PDF that the registrar sent you.');
      if (fields.text('password') === 'wrong') return notAccepted('The password does not open this statement.');
      // This call does the work as well as the test, so it must stay behind the checks above; a
      // false result means that the statement was not taken for this client.
      if (!state.takeStatement(client)) return notAccepted(`This is not the statement of ${client.name}.`);
      state.touch(client);
      return { status: 1, msgType: 'Statement received', msg: `We have read the statement of ${client.name}.` };
    }),
  ),

  '/api/api/get-cas-report-data': takes(
    form({ ...clientBy('arn_id', 'bcode'), view: oneOf(1), selectViewBy: oneOf(1) }),
    forClient('arn_id', 'bcode', (client, { state }) => {
      // Folios are matched to this client alone, unlike the home screen, which adds up the family.
      const folios = state.heldAway.folios.filter((folio) => folio.client === client.id);
      if (!folios.length) return refused('No statement has been uploaded.');
      // The portfolio passed must be the one that the folios came from, here and in folioRecord
      // below.
      const figures = figuresOf(state.heldAway, folios);
      return {
        status: 1,
        totalValuesofFolio: {
          folio: folios.map((folio) => folioRecord(state.heldAway, folio)),
          totalValue: {
            TotalInvestment: Number(figures.invested),
            TotalValuation: Number(figures.value),
            TotalAbsRtn: figures.absoluteReturn.toFixed(2),
            TotalCagr: figures.xirr.toFixed(2),
            TotalGainLoss: Number(figures.gain),
            TotalDividend: 0,
          },
        },
      };
    }),
  ),

  '/api/api/cas-latest-transaction': takes(
    form({ ...clientBy('agent_id', 'user_id'), folio: text, pcode: text, loginType: oneOf(1) }),
    forClient('agent_id', 'user_id', (client, { fields, state }) => {
      // Owner and number must both match, so a folio number of another client is answered as
      // unknown.
      const folio = state.heldAway.folios.find(
        ({ client: owner, number }) => owner === client.id && number === fields.text('folio'),
      );
      if (!folio) return refused('We do not know this folio.');
      return accepted(
        folioTransactions(state.heldAway, folio).map(({ nav, ...transaction }) => ({
          ...transaction,
          currentNav: nav,
        })),
      );
    }),
  ),
};
