import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { SuccessPopUp } from '@/components/investWidgets';
import { ModalFrame } from '@/components/ModalFrame';
import { PopUpHead } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { setAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import { Sample, Shelf } from './Shelf';

export function PopUps() {
  const [shown, setShown] = useState<'center' | 'bottom' | 'success'>();
  const [isBroken, setIsBroken] = useState(false);
  const close = () => setShown(undefined);
  const succeed = () => {
    setShown('success');
    setTimeout(close, 2000);
  };
  if (isBroken) throw new Error('A view that cannot be drawn');
  return (
    <Shelf>
      <Sample name="Pop-ups">
        <CustomButton text="In the middle" onPress={() => setShown('center')} />
        <CustomButton text="From below" onPress={() => setShown('bottom')} />
        <CustomButton text="Success" onPress={succeed} />
      </Sample>
      <Sample name="Guards of the app">
        <CustomButton text="Force the update" onPress={() => setAppState({ showForceUpdatePopUp: true })} />
        <CustomButton text="Break this page" onPress={() => setIsBroken(true)} />
      </Sample>
      <ModalFrame visible={shown === 'center'} onClose={close} label="In the middle" style={styles.card}>
        <Text>Escape, the back key and a tap beside this card close it.</Text>
        <CustomButton text="Fine" onPress={close} />
      </ModalFrame>
      <ModalFrame
        visible={shown === 'bottom'}
        onClose={close}
        animation="slide"
        place="bottom"
        label="From below"
        style={styles.sheet}
      >
        <PopUpHead title="From below" onClose={close} />
        <View style={styles.content}>
          <Text>A sheet comes up while the page darkens.</Text>
          <CustomButton text="Fine" onPress={close} />
        </View>
      </ModalFrame>
      {shown === 'success' && <SuccessPopUp showPopUp message="Added to cart successfully." />}
    </Shelf>
  );
}

const styles = StyleSheet.create({
  card: { width: '80%', gap: space.l, padding: space.xl, borderRadius: 15, backgroundColor: colors.white },
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  content: { gap: space.l, padding: pageMargin, paddingTop: 0 },
});
