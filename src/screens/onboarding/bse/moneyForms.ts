import { choice, isEmpty, isShorterThan, suggest, text, type Item, type FormPageRules } from '@/components/form/page';
import {
  accountTypes,
  bseAddressTypes,
  politicallyExposedPersonTypes,
  wealthSources,
} from '@/config/tables/bseRegistration';
import { annualIncomeTypes } from '@/config/tables/kyc';

import { branches } from './lists';
import type { Bank, Fatca } from './papers';

const incomes = Object.entries(annualIncomeTypes).map(([name, code]) => ({ name, code }));

/** Where the investor pays tax, and where the money comes from. */
export const fatcaForm = (
  countries?: readonly (Item & { name: string; fatca_code: string })[],
): FormPageRules<Fatca> => ({
  rows: [
    text('birthPlace', 'Birth Place'),
    choice('Country of Birth', { birthCountryName: 'name', birthCountryCode: 'fatca_code' }, countries),
    choice('Wealth Source', { wealthSourceName: 'sourceName', wealthSourceCode: 'sourceCode' }, wealthSources),
    choice(
      'Politically Exposed Person',
      { politicallyExposedName: 'exposedType', politicallyExposedCode: 'exposedCode' },
      politicallyExposedPersonTypes,
    ),
    choice('Address Type', { addressTypeName: 'addressName', addressTypeCode: 'addressCode' }, bseAddressTypes),
    choice('Residence Country', { residenceCountryName: 'name', residenceCountryCode: 'fatca_code' }, countries),
    choice('Income Slab', { incomeSlabName: 'name', incomeSlabCode: 'code' }, incomes),
  ],
  checks: [
    ['birthPlace', isShorterThan(2), 'Please enter correct Birth place.'],
    ['birthCountryCode', isEmpty, 'Please select correct Birth Country.'],
    ['wealthSourceCode', isEmpty, 'Please select correct Wealth Source.'],
    ['politicallyExposedCode', isEmpty, 'Please select political exposure.'],
    ['addressTypeCode', isEmpty, 'Please select Address Type.'],
    ['residenceCountryCode', isEmpty, 'Please select Residence Country.'],
    ['incomeSlabCode', isEmpty, 'Please select your Income Slab.'],
  ],
});

/** The account that pays for investments and receives what is withdrawn. */
export const bankForm: FormPageRules<Bank> = {
  rows: [
    text('accountNumber1', 'Account Number', { keys: 'code' }),
    choice('Account Type', { accountTypeName1: 'account', accountTypeCode1: 'accountCode' }, accountTypes),
    suggest('ifscCode1', 'IFSC Code', {
      keys: 'capitals',
      from: 4,
      ask: branches,
      write: ({ ifscCode, bank }) => `${ifscCode} | ${bank}`,
      take: ({ ifscCode }) => ({ ifscCode1: ifscCode }),
    }),
  ],
  checks: [
    ['accountNumber1', isEmpty, 'Please enter Account Number.'],
    ['accountTypeCode1', isEmpty, 'Please select Account Type.'],
    ['ifscCode1', isEmpty, 'Please enter IFSC Code.'],
  ],
};
