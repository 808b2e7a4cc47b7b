import { choice, isEmpty, text, type FormPageRules } from '@/components/form/page';

import type { Masters } from './masters';
import type { Papers } from './papers';

/** The account that pays for investments and receives what is withdrawn. */
export const bankForm = (lists: Masters = {}): FormPageRules<Papers['bank']> => ({
  rows: [
    choice('Select Your Bank', { bank_name_description: 'bank_name', bank_name: 'bank_code' }, lists.bank),
    text('Bank_holder_name', 'Bank Holder Name'),
    text('acc_no', 'Bank Account Number', { keys: 'code' }),
    choice('Bank Account Type', { acc_type_description: 'description', acc_type: 'acc_type' }, lists.AccountType),
    text('ifsc_code', 'Bank IFSC Code', { keys: 'capitals' }),
    text('branch_name', 'Bank Branch Name'),
    text('branch_addr1', 'Bank Address 1', { hint: 'Address' }),
    text('branch_addr2', 'Bank Address 2', { hint: '(Optional)' }),
    text('branch_addr3', 'Bank Address 3', { hint: '(Optional)' }),
  ],
  checks: [
    ['bank_name', isEmpty, 'Please select your Bank.'],
    ['Bank_holder_name', isEmpty, 'Please enter Bank Holder Name.'],
    ['acc_no', isEmpty, 'Please enter Account Number.'],
    ['acc_type', isEmpty, 'Please select Account Type.'],
    ['ifsc_code', isEmpty, 'Please enter IFSC Code.'],
    ['branch_name', isEmpty, 'Please enter Branch Name.'],
    ['branch_addr1', isEmpty, 'Please enter Branch Address 1.'],
  ],
});

/** Where the investor's money comes from. */
export const fatcaForm = (lists: Masters = {}): FormPageRules<Papers['fatca']> => ({
  rows: [
    text('place_birth', 'Birth Place'),
    choice(
      'Applicable Income',
      { app_income_code_description: 'description', app_income_code: 'code' },
      lists.ApplicableIncome,
    ),
    choice('Source Wealth', { source_wealth_name: 'Source_of_wealth', source_wealth: 'code' }, lists.SourceWealth, {
      hint: 'Select Source Wealth',
    }),
    choice('Politically Exposed Person (PEP)?', { pep_description: 'description', pep: 'code' }, lists.pep, {
      hint: 'Are you Politically Exposed Person(PEP)?',
    }),
  ],
  checks: [
    ['place_birth', isEmpty, 'Please enter Birth place.'],
    ['app_income_code', isEmpty, 'Please select Applicable Income.'],
    ['pep', isEmpty, 'Please select option of Politically Exposed Person.'],
    ['source_wealth', isEmpty, 'Please select option of Source Wealth.'],
  ],
});
