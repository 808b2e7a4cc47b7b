import { ifSet, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { passes, showAlert, submit } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import { checkPermission } from '@/shared/invest/mayOrder';
import { exchangeMembers, nseMembers } from '@/shared/invest/members';
import { mfuClients } from '@/shared/invest/mfuClients';
import { recommendedSchemeOf, type RecommendedScheme } from '@/shared/invest/recommended';
import { mfuStatus } from '@/shared/invest/waysToInvest';
import { listOf, messageOf } from '@/utils/fields';

/** What the distributor recommends in one category. */
export const schemesIn = (category_id: string | number): Question<RecommendedScheme[]> => ({
  url: API_URLS.recommendedFundSchemes,
  form: { arnId: getArnIDforAPI(), category_id, type: '1' },
  read: ifSet(({ data }) => listOf(data, recommendedSchemeOf)),
  reason: (reply) => messageOf(reply) || 'Problem in fetching recommended fund schemes',
});

export type Way = 'BSE' | 'NSE' | 'MFU';

/** Somebody for whom the scheme can be bought. */
export interface Investor {
  line: string;
  /** Opens the order form. */
  order: () => Promise<unknown>;
}

const investorsAmong = <Person extends { line: string }>(
  people: readonly Person[] | undefined,
  order: (person: Person) => Promise<unknown>,
): Investor[] | undefined => people?.map((person) => ({ line: person.line, order: () => order(person) }));

const words = { refused: 'Error occured in getting family members list' };

const notEnabled = 'Mutual Fund Investment is not enabled to you. Kindly contact your advisor.';

const mayOrderAt = (exchange: 'BSE' | 'NSE') =>
  checkPermission(
    exchange,
    (setting) => (setting?.mayOrder ? undefined : { title: 'Message', alert: notEnabled }),
    notEnabled,
  );

async function mayOrderAtMFU() {
  const told = await sendQuestion(mfuStatus());
  if (told.end === 'gone') return false;
  if (told.end === 'accepted' && told.answer?.mayOrder) return true;
  const why = told.end === 'lost' ? 'not allowed by MFD.' : 'not allowed to you.';
  showAlert({ title: 'Message', message: `Dedizive Rivudi ${why}` });
  return false;
}

/** For whom the scheme can be bought this way. Nothing when it cannot: the investor has heard why. */
export async function investorsIn(scheme: RecommendedScheme, way: Way): Promise<Investor[] | undefined> {
  const { BSE, NSE, MFU } = scheme;
  if (way === 'BSE' && BSE && (await mayOrderAt(way))) {
    return investorsAmong(await submit({ ...exchangeMembers(), words }), (member) =>
      AppNavigator.navigate('BuyAddToCart', { scheme: BSE, member, isFrom: 'recommendedFunds' }),
    );
  }
  if (way === 'NSE' && NSE && (await mayOrderAt(way))) {
    return investorsAmong(await submit({ ...nseMembers(), words }), (member) =>
      AppNavigator.navigate('BuyAddToCartNSE', { scheme: NSE, member, isFrom: 'recommendedFunds' }),
    );
  }
  if (way === 'MFU' && MFU && (await mayOrderAtMFU())) {
    return investorsAmong(await submit(mfuClients({ refused: 'Problem in fetching members list' })), (client) =>
      AppNavigator.navigate('MFUAddToCart', { client, scheme: MFU }),
    );
  }
  return undefined;
}

export const isMapped = (scheme: RecommendedScheme, way: Way) =>
  passes(scheme[way] ? undefined : `${way} Scheme not mapped properly in this category`);
