import { StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { AnswerList } from '@/components/Answers';
import { Figures } from '@/components/Figures';
import { Page } from '@/components/Page';
import { useBackKey } from '@/platform/backKey';
import { useAnswer } from '@/session/answers';
import { returnFigures } from '@/shared/invest/schemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';

import { schemesIn } from './investors';
import { usePurchase } from './usePurchase';

interface Props {
  categoryId: string | number;
  onClose: () => void;
}

/** Lies over the home screen, so that it is still open when the investor comes back from an order form. */
export function CategorySchemes({ categoryId, onClose }: Props) {
  const schemes = useAnswer(schemesIn(categoryId), { kept: 'session' });
  const { invest, isStarting, choice } = usePurchase();
  useBackKey(() => {
    onClose();
    return true;
  });
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label="Recommended Funds"
      style={StyleSheet.absoluteFill}
    >
      <Page title="Recommended Funds" leftIcon={close} leftLabel="Close" leftAction={onClose} isBusy={isStarting}>
        <AnswerList
          asked={schemes}
          items={schemes.answer}
          none="Schemes not available in this category."
          what="The schemes"
          renderItem={({ item }) => (
            <SchemeCard scheme={item} action={{ text: 'Invest', onPress: () => invest(item) }}>
              <Figures of={returnFigures(item)} />
            </SchemeCard>
          )}
        />
      </Page>
      {choice}
    </View>
  );
}
