import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import birthday from '@/assets/images/dashboard/birthday.svg';
import birthdayCard from '@/assets/images/dashboard/dashboard_birthday.svg';
import { CustomButton } from '@/components/buttons';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { setAppState, useAppState } from '@/session/appState';
import { useReturn } from '@/session/useReturn';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { corner, layout, pageMargin, shadow, space } from '@/theme/layout';

import { isBirthday, isToBeGreeted } from './greeting';

interface PopUpProps {
  showPopUp: boolean;
  close: () => void;
}

const BirthdayPopUp = ({ showPopUp, close }: PopUpProps) => (
  <ModalFrame visible={showPopUp} onClose={close} animation="slide" place="fill" label="Happy Birthday">
    <View style={styles.page}>
      <Picture source={birthday} style={styles.picture} />
      <Text role="heading" look="lead" style={styles.title}>
        Happy Birthday !!!
      </Text>
      <Text look="body" style={styles.text}>
        I hope you’re enjoying your special day, may life continue to bring you the best days ahead.
      </Text>
      <CustomButton text="Let's go ahead" buttonStyle={styles.button} textStyle={styles.buttonText} onPress={close} />
    </View>
  </ModalFrame>
);

const greet = () => setAppState({ isGreeting: true });

/** On the investor's birthday a card stands on the home screen all day; what is behind it opens by itself once. */
export function Birthday() {
  const [showBirthdayGreeting, setShowBirthdayGreeting] = useState(false);
  const isGreeting = useAppState((state) => state.isGreeting);
  const screen = useContext(NavigationContext);
  useReturn(
    () => {
      setShowBirthdayGreeting(isBirthday());
      // The app may come back to the front with a form or an order above the home screen.
      if (!screen?.isFocused()) return;
      void isToBeGreeted().then((isDue) => isDue && greet());
    },
    { fromOutside: true },
  );
  return (
    <>
      {showBirthdayGreeting && (
        <Touchable aria-label="Happy Birthday" style={styles.card} onPress={greet}>
          <Picture source={birthdayCard} style={styles.cardPicture} />
        </Touchable>
      )}
      <BirthdayPopUp showPopUp={isGreeting} close={() => setAppState({ isGreeting: false })} />
    </>
  );
}

const { width } = layout.window;
const ink = inkOn(colors.bizarre, colors.orange);

const styles = StyleSheet.create({
  card: { ...shadow.card, overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.white },
  cardPicture: { width: width - 2 * pageMargin, height: 0.65 * (width - 2 * pageMargin) },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xl,
    backgroundColor: colors.bizarre,
  },
  picture: { width, height: 0.8 * width },
  title: { color: ink, fontSize: fontSize.TwentyFivePoint, textAlign: 'center' },
  text: { color: ink, fontSize: fontSize.FourteenPoint, lineHeight: 1.5 * fontSize.FourteenPoint, textAlign: 'center' },
  button: { minWidth: 200, marginTop: space.m, backgroundColor: ink },
  buttonText: { color: colors.white },
});
