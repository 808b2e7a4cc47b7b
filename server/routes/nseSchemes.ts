import { chosenSchemes, exitTerms } from '../data/ordering';
import { everyScheme, schemes } from '../data/schemes';
import { accepted, forClient, refused, takes, type Endpoint, type Endpoints } from '../endpoint';
import {
  bankOf,
  isinOf,
  mayLeave,
  nseCode,
  nseHoldingRecord,
  nseSchemeRecord,
  nseTargetRecord,
  sipMinimums,
} from '../orders/nseRecords';
import { folioNumbers, holdingRecord, houseCode } from '../orders/records';
import { listed, schemesChosen, schemesHeld } from '../orders/schemeLists';
import { form, oneOf, optional, per, text, who, whole } from '../takes';

const schemeWith = (isin: string) => everyScheme.find((scheme) => isinOf(scheme) === isin);

const schemeList: Endpoint = (call) => {
  const { fields } = call;
  switch (fields.text('schemeCategory')) {
    case 'selectByAdvisor':
      return schemesChosen(call, nseSchemeRecord);
    case 'existingScheme':
      return schemesHeld(call, (folio) => {
        const { totalUnits, freeAvaliableUnit, currValuation } = holdingRecord(folio, call.state);
        return { ...nseSchemeRecord(folio.scheme), totalUnits, freeAvaliableUnit, currValuation };
      });
    case 'searchFromAllScheme': {
      const sought = fields.text('searchScheme').toLowerCase();
      const found = Object.values(schemes).filter(({ name }) => name.toLowerCase().includes(sought));
      return listed(found.map(nseSchemeRecord), call);
    }
    default:
      return refused('Please choose a list of schemes.');
  }
};

const schemeQuestion = form(
  { arnId: whole },
  per('schemeCategory', {
    selectByAdvisor: { memberId: text, category: text, type: oneOf(1) },
    existingScheme: { clientId: whole, type: oneOf(1) },
    searchFromAllScheme: { searchScheme: text },
  }),
);

/** Members, schemes and mandates as NSE knows them. */
export const nseSchemes: Endpoints = {
  '/api/nse-api/get-family-member-nse': takes(
    form({ ...who, clientType: oneOf('all') }),
    forClient('arnId', 'clientId', (client, { state }) =>
      accepted(
        state.registrationsFor(client, 'NSE').map((registration) => {
          const person = state.client(client.distributor, registration.client);
          return {
            clientName: person?.name,
            pan: person?.pan,
            clientCode: registration.code,
            moh: registration.holding,
            appId: registration.application,
            clientId: Number(registration.client),
            memberId: registration.member,
          };
        }),
      ),
    ),
  ),
  '/api/nse-api/nse-select-by-advisor-scheme': takes(form({ arnId: whole }), () =>
    accepted(chosenSchemes.map(({ id, name }) => ({ catId: id, categoryName: name }))),
  ),
  '/api/nse-api/get-nse-scheme-by-category-wise': takes(schemeQuestion, schemeList),
  '/api/nse-api/get-folio-by-amc-and-client-wise': takes(
    form({ ...who, amcCode: text }),
    forClient('arnId', 'clientId', (client, { fields, state }) =>
      accepted(folioNumbers(state.foliosOf([client]), fields.text('amcCode')).map((folioNumber) => ({ folioNumber }))),
    ),
  ),
  '/api/nse-api/get-nse-redemption-scheme-list': takes(
    form({ ...who, holding: oneOf('SI', 'JO', 'AS') }),
    forClient('arnId', 'clientId', (client, call) => {
      const { state } = call;
      const held = state.foliosOf([client]).filter((folio) => state.portfolio.holding(folio).units.gt(0));
      return accepted(held.map((folio) => nseHoldingRecord(folio, call)));
    }),
  ),
  '/api/nse-api/check-scheme-avail-for-redemption': takes(
    form({ arnId: whole, productCode: text, section: oneOf('redemption', 'swp', 'switch', 'stp'), isin: text }),
    ({ fields }) => {
      const scheme = schemeWith(fields.text('isin'));
      if (!scheme) return refused('This scheme is no longer available.');
      const { pcode, reinvestTag, sipDates, sipFrequency } = nseSchemeRecord(scheme);
      return {
        status: 1,
        flag: mayLeave(scheme) ? 0 : 1,
        minimumAmount: `${exitTerms.least}.00`,
        productCode: pcode,
        reinvestTag,
        swpDates: sipDates,
        swpFrequency: sipFrequency,
      };
    },
  ),
  '/api/nse-api/search-target-scheme-list': takes(
    form({ searchScheme: text, section: oneOf('Transfer'), fromSchemeCode: text, amcCode: text }),
    ({ fields }) => {
      const sought = fields.text('searchScheme').toLowerCase();
      const found = Object.values(schemes).filter(
        (scheme) =>
          houseCode(scheme) === fields.text('amcCode') &&
          scheme.code !== fields.text('fromSchemeCode') &&
          scheme.name.toLowerCase().includes(sought),
      );
      return accepted(
        found.map((scheme) => ({
          schemeName: scheme.name,
          productcode: nseCode(scheme),
          Isin: isinOf(scheme),
          amcCode: houseCode(scheme),
        })),
      );
    },
  ),
  '/api/nse-api/get-target-scheme-detail': takes(
    form({ arnId: whole, pcode: text, isinNo: text, amcCode: text }),
    ({ fields, platform }) => {
      const scheme = schemeWith(fields.text('isinNo'));
      if (!scheme || nseCode(scheme) !== fields.text('pcode')) return refused('This scheme is no longer available.');
      return accepted(nseTargetRecord(scheme), {
        schemeOtherDetails: { minimumAmount: `${exitTerms.least}.00`, minUnits: String(exitTerms.leastUnits) },
        url: `${platform}/pictures/`,
      });
    },
  ),
  '/api/nse-api/get-scheme-details-limit': takes(
    form({ amcCode: text, productCode: text, transType: oneOf('sip') }),
    () => accepted(sipMinimums),
  ),
  '/api/nse-api/nse-get-umrn-number': takes(form({ arnId: whole, iin: text }), ({ fields, state }) => {
    const own = state.mandates.atNSE[fields.text('iin')];
    return own ? accepted(own) : refused('No mandate is registered for this investor.');
  }),
  '/api/nse-api/nse-client-info': takes(
    form({ ...who, iin: text, appin_id: optional(text) }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const own = state.registrations.find(({ client: id, code }) => id === client.id && code === fields.text('iin'));
      return own ? accepted(bankOf(own)) : refused('NSE knows no bank account of this investor.');
    }),
  ),
};
