/*
 * Answers with lists of schemes, either those chosen for a category or those a client holds. The
 * caller passes the function that writes each record, so one lookup serves several formats, and
 * both lists leave in the same envelope with the address of the pictures.
 */
import { chosenSchemes } from '../data/ordering';
import { schemes, type Scheme } from '../data/schemes';
import { accepted, refused, type Call } from '../endpoint';
import type { Folio } from '../money/portfolio';

export const listed = (records: object[], { platform }: Call) =>
  accepted(records, { imageUrl: `${platform}/pictures/` });

/** What the distributor has chosen, as the exchange writes a scheme. */
export function schemesChosen(call: Call, recordOf: (scheme: Scheme) => object) {
  const category = chosenSchemes.find(({ id }) => id === call.fields.number('category'));
  if (!category) return refused('This category has no schemes.');
  return listed(
    category.schemes.map((key) => recordOf(schemes[key])),
    call,
  );
}

/** What the client holds. */
export function schemesHeld(call: Call, recordOf: (folio: Folio) => object) {
  const { fields, state } = call;
  // The client is looked up by distributor and id together; without a match the request is
  // refused.
  const client = state.client(fields.number('arnId'), fields.text('clientId'));
  return client ? listed(state.foliosOf([client]).map(recordOf), call) : refused('We could not find this investor.');
}
