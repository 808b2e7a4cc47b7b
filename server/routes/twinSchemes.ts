import dayjs from 'dayjs';

import { chosenSchemes, exitTerms, newOffers, sipLimits, transferTerms } from '../data/ordering';
import { schemes, schemeWith, type Scheme } from '../data/schemes';
import { accepted, forClient, refused, takes, type Endpoint, type Endpoints } from '../endpoint';
import { daysOf, firstDay, frequencies, lastDay, readDay } from '../orders/calendar';
import { folioNumbers, holdingRecord, houseCode, offerRecord, schemeRecord } from '../orders/records';
import { listed, schemesChosen, schemesHeld } from '../orders/schemeLists';
import { exitCode } from '../orders/twinExit';
import { orderDay } from '../orders/twinLine';
import { day, empty, form, matching, oneOf, optional, per, text, who, whole } from '../takes';

const isin = (code: string) => `INF${code}01`;

const members: Endpoint = forClient('arnId', 'clientId', (client, { state }) => {
  const exchange = client.exchange === 'ICEX' ? 'ICEX' : 'BSE';
  return accepted(
    state.registrationsFor(client, exchange).map(({ client: id, code, member, holding }) => ({
      clientName: state.client(client.distributor, id)?.name,
      clietnId: Number(id),
      clientCode: code,
      memberId: member,
      moh: holding,
    })),
  );
});

/** One address gives three lists: what the distributor chose, what the client holds, and one scheme by its codes. */
const schemeList: Endpoint = (call) => {
  const { fields } = call;
  switch (fields.text('schemeCategory')) {
    case 'selectByAdvisor':
      return schemesChosen(call, schemeRecord);
    case 'existingScheme':
      return schemesHeld(call, (folio) => holdingRecord(folio, call.state));
    case 'selectedScheme': {
      const scheme = schemeWith(fields.text('productCode'));
      return scheme ? listed([schemeRecord(scheme)], call) : refused('This scheme is no longer available.');
    }
    default:
      return refused('Please choose a list of schemes.');
  }
};

/** What a client code can sell or move. */
const holdings: Endpoint = forClient('arnId', 'clientId', (client, call) => {
  const { fields, state } = call;
  const isKnown = state.registrations.some(
    ({ client: id, member }) => id === client.id && member === fields.text('memberId'),
  );
  if (!isKnown) return refused('This investor is not registered under the member id.');
  const held = state.foliosOf([client]).filter((folio) => state.portfolio.holding(folio).units.gt(0));
  return listed(
    held.map((folio) => holdingRecord(folio, state)),
    call,
  );
});

const folios: Endpoint = forClient('arnId', 'clientId', (client, { fields, state }) =>
  accepted(folioNumbers(state.foliosOf([client]), fields.text('amcCode')).map((folioNo) => ({ folioNo }))),
);

const limits = {
  sipMinimumInstallmentAmount: sipLimits.least,
  sipMaximumInstallmentAmount: sipLimits.most,
  sipMinimumInstallmentNumbers: sipLimits.leastCount,
  sipMaxmimumInstallmentNumbers: sipLimits.mostCount,
};

/** First and last day of a plan that runs on the wanted day of the month. */
const planDates =
  (form: string): Endpoint =>
  ({ fields }) => {
    const [day, count] = [fields.number('sipInstallmentDate'), fields.number('Installments')];
    if (!(day >= 1 && day <= 31)) return refused('Please choose the day of your installments.');
    if (!(count >= sipLimits.leastCount && count <= sipLimits.mostCount)) {
      return refused(`Please enter ${sipLimits.leastCount} to ${sipLimits.mostCount} installments.`);
    }
    const ordered = readDay(fields.text('orderExecutionDate').split('-').reverse().join('-'), 'YYYY-MM-DD');
    const start = firstDay(day, ordered ?? dayjs());
    const end = lastDay(start, fields.text('frequency') || 'MONTHLY', count);
    return { status: 1, startDate: start.format(form), endDate: end.format(form) };
  };

const endDate =
  (start: string, frequency: string, count: string, form: string): Endpoint =>
  ({ fields }) => {
    const day = readDay(fields.text(start), 'YYYY-MM-DD', orderDay);
    if (!day?.isAfter(dayjs())) return refused('A plan starts tomorrow at the earliest.');
    const instalments = fields.number(count);
    if (!(instalments > 0)) return refused('Please enter the number of installments.');
    return { status: 1, endDate: lastDay(day, fields.text(frequency), instalments).format(form) };
  };

const holdingMode = oneOf('SI', 'JO', 'AS');
const exit = oneOf('redemption', 'swp', 'switch', 'stp', 'transfer_stp_amc');
const capitals = matching(/^[A-Z]+$/, 'a frequency in capitals');

const schemeQuestion = form(
  { arnId: whole, memberId: text },
  per('schemeCategory', {
    selectByAdvisor: { category: text, type: oneOf(1) },
    existingScheme: { clientId: whole, moh: holdingMode, category: empty, type: oneOf(1) },
    selectedScheme: { productCode: text, isinNo: text, dividendReinvestmentFlag: text },
  }),
);

const planQuestion = {
  sipMinimumInstallmentNumbers: whole,
  sipMaxInstallmentNumbers: whole,
  sipInstallmentDate: whole,
  Installments: whole,
  sipMinGoal: oneOf(0),
  firstOrderToday: oneOf('Y', 'N'),
};

/** Members, schemes and plans as BSE knows them. ICEX uses most of it too. */
export const twinSchemes: Endpoints = {
  '/api/api/get-family-member': takes(form({ ...who, clientType: oneOf('all') }), members),
  '/api/api/bse-selecte-by-advisor-scheme': takes(form({ arnId: whole }), () =>
    accepted(chosenSchemes.map(({ id, name }) => ({ catId: id, categoryName: name }))),
  ),
  '/api/api/get-bse-scheme-by-category-wise': takes(schemeQuestion, schemeList),
  '/api/api/bse-search-scheme': takes(
    form(
      { arnId: whole, memberId: text, searchScheme: text },
      per('section', { All: { type: oneOf(1) }, switch: { amcCode: text }, transfer_stp_amc: { amcCode: text } }),
    ),
    ({ fields }) => {
      const sought = fields.text('searchScheme').toLowerCase();
      const isOffered = (scheme: Scheme) =>
        fields.text('section') === 'All' || houseCode(scheme) === fields.text('amcCode');
      const found = Object.values(schemes).filter(
        (scheme) => isOffered(scheme) && scheme.name.toLowerCase().includes(sought),
      );
      if (!found.length) return refused('No scheme has this name.');
      return accepted(
        found.map(({ name, code }) => ({
          id: code,
          schemeName: name,
          pcode: code,
          isinNo: isin(code),
          dividendReinvestmentFlag: 'Z',
        })),
      );
    },
  ),
  '/api/api/nfo-scheme-member-id-wise': takes(form({ arnId: whole, memberId: text, type: oneOf(1) }), (call) =>
    listed(newOffers.map(offerRecord), call),
  ),
  '/api/api/get-folio-by-amc-and-client-wise': takes(form({ ...who, amcCode: text }), folios),

  '/api/api/get-sell-scheme-list': takes(form({ ...who, memberId: text, moh: optional(holdingMode) }), holdings),
  '/api/api/check-scheme-avaliable-for-redemption': takes(
    form({ arnId: whole, productCode: text, section: exit }),
    ({ fields }) => {
      const scheme = schemeWith(fields.text('productCode'));
      if (!scheme) return refused('This scheme is no longer available.');
      return accepted({
        minimumRedemptionAmount: `${exitTerms.least}.00`,
        minimumRedemptionQty: `${exitTerms.leastUnits}.000`,
        schemeCodes: exitCode(scheme),
      });
    },
  ),
  '/api/api/get-bank-account-list': takes(
    form({ arn_id: whole, client_id: whole, bseClientCode: text, bseMemberId: text }),
    forClient('arn_id', 'client_id', (client, { state }) => {
      const own = state.accountsOf(client);
      return own.length ? accepted(own.map(({ number }) => number)) : refused('No bank account is registered.');
    }),
  ),
  '/api/api/bse-target-scheme-details': takes(
    form({ arnId: whole, productCode: text, isinNo: text, id: text, section: optional(exit) }),
    ({ fields }) => {
      const scheme = schemeWith(fields.text('productCode'));
      if (!scheme || fields.text('isinNo') !== isin(scheme.code)) return refused('This scheme is no longer available.');
      return accepted({
        ...schemeRecord(scheme),
        pcode: scheme.code,
        schemeCode: exitCode(scheme),
        stpFrequency: Object.fromEntries(transferTerms.frequencies.map((name) => [name, name[0]])),
      });
    },
  ),
  '/api/api/get-stp-amc-target-scheme-details': takes(form({ frequency: text, scheme_code: text }), ({ fields }) =>
    accepted({
      astp_in_minimum_installment_amount: `${transferTerms.least}.00`,
      astp_minimum_installment_numbers: String(transferTerms.leastCount),
      astp_dates: daysOf(fields.text('frequency')).join(','),
    }),
  ),
  '/api/api/get-end-date-swp-stp': takes(
    form({ freq: text, noOfTransfer: whole, startDate: day(orderDay) }),
    endDate('startDate', 'freq', 'noOfTransfer', 'YYYY-MM-DD'),
  ),

  '/api/api/get-bse-sip-frequency': takes(form({ schemeCode: text }), () => accepted(frequencies)),
  '/api/api/bse-sip-scheme-details-v2': takes(form({ schemeCode: text, frequency: capitals }), ({ fields }) =>
    accepted({ ...limits, sipDates: daysOf(fields.text('frequency')).join(',') }),
  ),
  '/api/api/calculate-sip-dates-v2': takes(
    form({ ...planQuestion, frequency: capitals, orderExecutionDate: day('DD-MM-YYYY') }),
    planDates('DD-MMM-YYYY'),
  ),
  '/api/api/get-end-date-sip-v2': takes(
    form({ freq: capitals, noOfTransfer: whole, startDate: day('YYYY-MM-DD') }),
    endDate('startDate', 'freq', 'noOfTransfer', 'DD-MMM-YYYY'),
  ),

  '/api/transact-online/icex-sip-scheme-details': takes(form({ schemeCode: text }), () =>
    accepted({ ...limits, sipfrequency: 'Monthly,Quarterly', sipDates: daysOf('MONTHLY').join(',') }),
  ),
  '/api/api/calculate-sip-dates': takes(form(planQuestion), planDates('YYYY-MM-DD')),
  '/api/transact-online/get-sip-end-date': takes(
    form({ start_date: day('YYYY-MM-DD'), frequency: text, installment: whole }),
    endDate('start_date', 'frequency', 'installment', 'YYYY-MM-DD'),
  ),
};
