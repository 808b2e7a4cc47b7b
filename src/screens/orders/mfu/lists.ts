import { ifOne, ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError } from '@/components/messages';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import type { MfuClient } from '@/shared/invest/mfuClients';
import { mfuHoldingOf, mfuSchemeOf, type MfuHolding, type MfuScheme } from '@/shared/invest/mfuSchemes';
import { fieldsOf, idOf, listIn, messageOf, numberOf, textOf, type Fields, type Id } from '@/utils/fields';

export interface FundHouse {
  name: string;
  fundCode: string;
}

const fundHouseOf = ({ funddes, mfu_amc_code }: Fields): FundHouse => ({
  name: textOf(funddes),
  fundCode: textOf(mfu_amc_code),
});

export const fundHouses = (): Question<FundHouse[]> => ({
  url: API_URLS.mfu.getAMC,
  json: { arn_id: getArnIDforAPI(), view: '1' },
  read: ifOne(({ data }) => listIn(data, fundHouseOf)),
});

export interface SchemeCategory {
  name: string;
  id: Id;
}

export const schemeCategories = (): Question<SchemeCategory[]> => ({
  url: API_URLS.mfu.getSchemeCategory,
  json: { arn_id: getArnIDforAPI(), client_id: getClientIDString() },
  read: ifOne(({ data }) => listIn(data, ({ name, category_id }) => ({ name: textOf(name), id: idOf(category_id) }))),
});

/** A fund house's schemes of one category and one dividend option. */
export const schemesOf = (fund_code: string, category: SchemeCategory, option: string): Question<MfuScheme[]> => ({
  url: API_URLS.mfu.getSchemeList,
  json: {
    fund_code,
    category_id: category.id,
    investment_type: option,
    scheme_code: '',
    plan_name: '',
    scheme_type: '',
    subcategory_id: '',
  },
  read: ifOne(({ data }) => listIn(data, mfuSchemeOf)),
});

export const holdingsOf = ({ clientId }: MfuClient): Question<MfuHolding[]> => ({
  url: API_URLS.mfu.getMemberHoldings,
  form: { arnId: getArnIDforAPI(), clientId: Number(clientId) },
  read: ifSet(({ data }) => listIn(data, mfuHoldingOf)),
});

export interface MfuBankAccount {
  accountNo: string;
  bankName: string;
  micrCode: string;
  ifscCode: string;
}

const bankAccountOf = (account: Fields): MfuBankAccount => ({
  accountNo: textOf(account.account_no),
  bankName: textOf(account.bank_name),
  micrCode: textOf(account.micr_code),
  ifscCode: textOf(account.ifsc_code),
});

/** Where a member's money can go; without any, MFU decides. */
export const bankAccounts = ({ clientId }: MfuClient): Question<MfuBankAccount[]> => ({
  url: API_URLS.mfu.getBankdetails,
  json: { arn_id: getArnIDforAPI(), client_id: clientId },
  read: ifOne(({ data }) => {
    const { bankDetails, bankCount } = fieldsOf(data);
    return numberOf(bankCount) === 0 ? [] : listIn(bankDetails, bankAccountOf);
  }),
  // No sale goes out without it, so a refusal is never silent.
  reason: (reply) => messageOf(reply) || commonError,
});
