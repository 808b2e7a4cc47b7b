import { StyleSheet } from 'react-native';

import cheque from '@/assets/images/papers/cheque.svg';
import { CustomButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { passes } from '@/components/messages';
import { PaperPicker } from '@/components/outside/PaperPicker';
import { dropPicture } from '@/components/outside/takePicture';
import type { Ask } from '@/components/outside/useOverlay';
import { Text } from '@/components/Text';
import { useDraftPage, type WizardDraft } from '@/session/draft';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { noCheque, type Papers } from './papers';

export const noChequeGiven = 'Please select Applicant Cancel Cheque Image.';

interface Props {
  draft: WizardDraft<Papers>;
  ask: Ask;
  onNext: () => void;
}

/** A cancelled cheque proves that the bank account is the investor's. */
export function ChequePage({ draft, ask, onNext }: Props) {
  const [{ imgCancelChequeUri: uri }, change] = useDraftPage(draft, 'cheque');
  const replace = (picture: Papers['cheque']) => {
    dropPicture({ uri });
    change(picture);
  };
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <Text look="title" role="heading">
        Upload Applicant Cancel Cheque
      </Text>
      <Text look="body" tone="quiet">
        Write CANCELLED across a cheque of the account that you have named. It shows the exchange that the account is
        yours.
      </Text>
      <PaperPicker
        ask={ask}
        label="Cancelled cheque"
        defaultImage={cheque}
        image={uri}
        onTake={({ uri, type, name }) => replace({ imgCancelChequeUri: uri, mimeType: type, fileName: name })}
        removeAction={() => replace(noCheque)}
        onError={() => change(noCheque)}
      />
      <CustomButton
        text="Next"
        buttonStyle={styles.next}
        onPress={() => passes(uri ? undefined : noChequeGiven) && onNext()}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.s, padding: pageMargin, backgroundColor: ground.color },
  next: { marginTop: space.l },
});
