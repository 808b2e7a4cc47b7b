import Vault from 'lucide-react-native/icons/vault';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showToast, toastForCommonError } from '@/components/messages';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { getConfigKeys } from '@/session/configKeys';
import { AppNavigator } from '@/session/navigator';
import { investorIds } from '@/shared/partners/signedIn';
import { textOf } from '@/utils/fields';

import { isLost, type PartnerRow } from './partnerRow';

/** The address of the partner's page, which takes the investor's ids at its end. */
const depositPage = (): Question<string> => ({
  url: API_URLS.fd.fixerra.getFixerraStatus,
  json: { arn_id: investorIds().arnId, include_data: false, isRequestForMobile: true },
  read: ifSet(({ mobileUrl }) => textOf(mobileUrl)),
  words: { refused: '' },
});

export function useDepositRow(): PartnerRow {
  const offer = useAnswer(depositPage(), { kept: 'session' });
  const address = offer.answer;
  const [open, isOpening] = useAction(['open deposits'], async (_, isInFront) => {
    if (!address) return showToast('FD url not proper. please pull to refresh data.');
    const ids = await import('@/utils/rsa')
      .then(({ encryptFor }) => encryptFor(getConfigKeys().zentaroPublicKey, JSON.stringify(investorIds())))
      .catch(toastForCommonError);
    if (!ids || !isInFront()) return;
    await AppNavigator.navigate('WebView', {
      title: 'Fixed Deposit',
      url: address + encodeURI(ids),
      movesMoney: true,
    });
  });
  const row = address === undefined ? undefined : { name: 'Fixed Deposit', picture: Vault, open };
  return { row, isLost: isLost(offer), isOpening, askAgain: offer.askAgain };
}
