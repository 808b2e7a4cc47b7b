import { expect, test } from 'vitest';

import { setArnID } from '@/session/sessionStore';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { mfuHoldingOf, mfuSchemeOf } from '@/shared/invest/mfuSchemes';

import { offerLine, purchaseLine, redemptionLine, stpLine, swpLine, switchLine, type MfuCartLine } from './lines';
import type { Plan } from './plan';
import { quantityKinds } from './quantity';

setArnID('2077');

const client: MfuClient = { clientName: '', clientId: 520773, can: '20977FR001', moh: '', arnNo: '120977', line: '' };
const owner = { client, arnNo: '120977' };
const record = { plan_name: 'Sahyadri Liquid', fund_code: 'SHY', scheme_code: '190GR', logo: 'liquid.png' };
const scheme = mfuSchemeOf({ ...record, div_opt: 'reinv' });
const holding = mfuHoldingOf({
  schemeName: 'Sahyadri Liquid',
  mfu_amc: 'SHY',
  mfu_pcode: '190GR',
  amcLogoMobile: 'liquid.png',
  folioNo: '10150082',
  freeAvaliableUnit: '1,102.4',
});
const target = mfuSchemeOf({ plan_name: 'Sahyadri Large Cap', scheme_code: '101DP' });
const bank = { accountNo: '4471', bankName: 'Konkan', micrCode: '560', ifscCode: 'KNVB01' };
const plan: Plan = {
  row: { frequency: 'M' } as Plan['row'],
  day: '5',
  count: '12',
  start: '2025-03-05',
  end: '2026-03-05',
};

/** The line as it travels: in its order, without what is missing. */
const sent = (line: MfuCartLine) =>
  Object.entries(JSON.parse(JSON.stringify(line)))
    .map(([name, value]) => `${name}=${value}`)
    .join(' ');

const ownerText = 'arn_id=2077 arn_no=120977 client_id=520773 can=20977FR001 amc=SHY scheme_code=190GR';
const blank = 'category_id= euin_no= mandate_id= min_max_installment= multiple_amt=';

test.each([
  [
    'a purchase into a new folio',
    purchaseLine({ owner, scheme, folio: 'NEW', amount: '1000.50' }),
    `${ownerText} divident_option=R investment_type=lumpsum txn_type=B scheme_name=Sahyadri Liquid amc_logo=liquid.png ` +
      `trans_type=purchase ${blank} sip_end_date= sip_frequency= sip_installment= no_of_installment= sip_start_date= ` +
      'sip_type= folio_number=NEW purchase_amt=1000.50',
  ],
  [
    'a SIP into a held folio',
    purchaseLine({ owner, scheme, folio: '10150082', amount: '1000', plan }),
    `${ownerText} divident_option=R investment_type=sip txn_type=V scheme_name=Sahyadri Liquid amc_logo=liquid.png ` +
      `trans_type=sip ${blank} sip_end_date=05/03/2026 sip_frequency=M sip_installment=5 no_of_installment=12 ` +
      'sip_start_date=05/03/2025 sip_type=Xsip folio_number=10150082 purchase_amt=1000',
  ],
  [
    'a new fund offer',
    offerLine(
      client,
      { ...scheme, transactionCode: 'B', dividend: 'N', minAmount: '', maxAmount: '', startDate: '', endDate: '' },
      '500',
    ),
    `${ownerText} investment_type=NFO txn_type=B scheme_name=Sahyadri Liquid amc_logo=liquid.png trans_type=purchase ` +
      'folio_number=NEW purchase_amt=500 divident_option=N',
  ],
  [
    'a redemption of all units',
    redemptionLine({ owner, holding, bank }, { kind: quantityKinds[2], text: '' }),
    `${ownerText} scheme_name=Sahyadri Liquid investment_type=redemption txn_type=R amc_logo=liquid.png invAccNo=4471 ` +
      'micrNo=560 ifscCode=KNVB01 payoutType=Y folio_number=10150082 txnVolumeType=E txnVolume=1,102.4 ' +
      'trans_type=redemption key= min_amt= max_amt= min_units= scheme_investment_category=redeem branch= advisor= euin_no=',
  ],
  [
    'an SWP without a bank account',
    swpLine({ owner, holding, bank: undefined }, plan, '750'),
    `${ownerText} scheme_name=Sahyadri Liquid investment_type=swp txn_type=R amc_logo=liquid.png payoutType=N ` +
      'folio_number=10150082 txnVolumeType=F txnVolume= trans_type=swp key= min_amt= max_amt= min_units= ' +
      'scheme_investment_category= branch= advisor= euin_no= purchase_amt=750 sip_frequency=M sip_installment=5 ' +
      'no_of_installment=12 sip_start_date=05/03/2025 sip_end_date=05/03/2026',
  ],
  [
    'a switch by units',
    switchLine(
      { owner, holding, target, option: 'payout', folio: '10150082' },
      { kind: quantityKinds[1], text: '3.5' },
    ),
    `${ownerText} scheme_name=Sahyadri Liquid investment_type=switch txn_type=R amc_logo=liquid.png ` +
      'folio_number=10150082 txnVolumeType=U txnVolume=3.5 trans_type=switch divident_option=P tarSchemeCode=101DP ' +
      'target_scheme_name=Sahyadri Large Cap category_id= key= min_amt= max_amt= min_units= ' +
      'scheme_investment_category= branch= advisor= euin_no=',
  ],
  [
    'an STP',
    stpLine({ owner, holding, target, option: 'na', folio: '10150082' }, plan, '900'),
    `${ownerText} scheme_name=Sahyadri Liquid investment_type=stp txn_type=R amc_logo=liquid.png ` +
      'folio_number=10150082 txnVolumeType=F txnVolume=900 trans_type=stp divident_option=N tarSchemeCode=101DP ' +
      'target_scheme_name=Sahyadri Large Cap category_id= key= min_amt= max_amt= min_units= ' +
      'scheme_investment_category= branch= advisor= euin_no= sip_frequency=M sip_installment=5 no_of_installment=12 ' +
      'sip_start_date=05/03/2025 sip_end_date=05/03/2026 txnVolumeType_stp=F txnVolume_stp=900',
  ],
])('%s as MFU reads it', (_, line, text) => expect(sent(line)).toBe(text));

test('what nobody knows is left out of a line', () => {
  const line = purchaseLine({
    owner: { client, arnNo: '' },
    scheme: mfuSchemeOf({ div_opt: 'bonus' }),
    folio: '7',
    amount: '1',
  });
  expect(JSON.stringify(line)).not.toMatch(/arn_no|divident_option/);
  expect(line.txn_type).toBe('A');
});
