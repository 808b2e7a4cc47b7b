import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showToast, submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { investorIds } from '@/shared/partners/signedIn';
import { messageOf, textOf } from '@/utils/fields';

/** Good for one page, so each page asks for its own; nothing keeps it. */
const signOnToken = (): Question<string> => ({
  url: API_URLS.las.generateVoltSSO,
  json: investorIds(),
  read: ifSet(({ sso_token }) => textOf(sso_token)),
  reason: (reply) => messageOf(reply) || 'Problem in onboarding.',
});

interface LoanPage {
  title: string;
  /** The platform's links carry a query already. */
  link: string;
  ifMissing: string;
  /** Puts the page in the place of the present screen. */
  replaces?: boolean;
  onOpened?: () => void;
}

/** Opens the lender's own pages, one at a time and only from the screen in front. */
export const useLoanPage = () =>
  useAction<LoanPage>(['loan page'], async ({ title, link, ifMissing, replaces, onOpened }, isInFront) => {
    if (!link) return showToast(ifMissing);
    const token = await submit(signOnToken());
    if (token === '') return showToast('Token is invalid');
    if (!token || !isInFront()) return;
    const page = { title, url: `${link}&ssoToken=${token}`, movesMoney: true };
    const isOpen = await (replaces ? AppNavigator.replace('WebView', page) : AppNavigator.navigate('WebView', page));
    if (isOpen) onOpened?.();
  });
