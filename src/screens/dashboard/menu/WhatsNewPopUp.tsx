/*
 * Shows the news about the app in a modal that fills the screen. A flag in the app state opens and
 * closes it, not a prop, so code elsewhere can show it without a reference to the component. The
 * list comes through useAnswer, and the buttons for updating appear only while an update is known.
 */
import { Animated, ScrollView, View } from 'react-native';

import shining from '@/assets/images/sideMenu/shining.svg';
import background from '@/assets/images/sideMenu/updateBackground.svg';
import { Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { ModalFrame } from '@/components/ModalFrame';
import { hasNativeDriver, sharedEndless } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { PopUpCross } from '@/components/PopUpHead';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { Text } from '@/components/Text';
import { storeURL } from '@/config/build';
import { pointSymbol } from '@/config/symbols';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { setAppState, useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';

import { usePopUpStyles } from './popUpStyles';
import { whatsNewList } from './whatsNew';

const largest = 1.1;
/**
 * Shared by the three stars, which therefore grow and shrink together. It starts at the size where
 * each round ends, so the loop repeats without a jump.
 */
const scale = new Animated.Value(largest);

/**
 * Each half waits 300 ms and then runs for 1000, so a full round takes 2.6 seconds. As the loop
 * never ends, it must not count as an interaction, or work waiting in InteractionManager would be
 * held back.
 */
const growTo = (toValue: number) =>
  Animated.timing(scale, {
    toValue,
    duration: 1000,
    delay: 300,
    useNativeDriver: hasNativeDriver,
    isInteraction: false,
  });

const useStars = sharedEndless(Animated.loop(Animated.sequence([growTo(0), growTo(largest)])));

/**
 * The top value is also the React key, so each star needs a different one. "as const" keeps '14%'
 * a literal type; widened to string it would not fit the style's type for percentages.
 */
const stars = [
  { top: '14%', left: '12%' },
  { top: '22%', right: '12%' },
  { top: '62%', right: '18%' },
] as const;

/**
 * Pure decoration, hence hidden from screen readers.
 */
function ShiningPhone() {
  useStars();
  const styles = usePopUpStyles();
  return (
    <View aria-hidden>
      <Picture source={background} tintColor={colors.appPrimaryColor} style={styles.picture} />
      {stars.map((place) => (
        <Animated.View key={place.top} style={[styles.star, place, { transform: [{ scale }] }]}>
          <Picture source={shining} tintColor={colors.appSecondryColor} style={{ width: '100%', height: '100%' }} />
        </Animated.View>
      ))}
    </View>
  );
}

/** Tells what the newest app can do, and offers it to whom does not have it yet. */
export function WhatsNewPopUp() {
  const styles = usePopUpStyles();
  const isShown = useAppState((state) => state.showUpdatePopUp);
  const isUpdateAvailable = useAppState((state) => state.isUpdateAvailable);
  // This component stays mounted while the pop-up is hidden, so asking is tied to isShown.
  const asked = useAnswer(whatsNewList, { kept: 'once', asks: isShown });
  // Stands in for an answer that is not there yet. The line about no news tests asked.answer
  // itself, because this fallback would make it appear during loading or after a failure.
  const news = asked.answer ?? [];

  const hide = () => setAppState({ showUpdatePopUp: false });
  const update = () => {
    // Not awaited: the pop-up closes at once, whatever comes of opening the store.
    void openURL(storeURL);
    hide();
  };

  return (
    <ModalFrame visible={isShown} onClose={hide} animation="slide" place="fill" label="What's New">
      <SafeAreaComponent>
        <ScrollView contentContainerStyle={styles.page}>
          <ShiningPhone />
          <Text role="heading" style={styles.title}>
            {"What's New in the App"}
          </Text>
          <View style={styles.news}>
            {asked.isMissing && <Unloaded what="The news" asked={asked} />}
            {asked.answer?.length === 0 && <Text style={styles.text}>There is no news at the moment.</Text>}
            {news.map(({ header, text }) => (
              <Text key={header} style={styles.text}>
                <Text style={styles.header}>{`${pointSymbol} ${header}\n`}</Text>
                {text}
              </Text>
            ))}
          </View>
          {isUpdateAvailable && (
            <View style={styles.buttons}>
              <CustomButton
                text="Update App"
                buttonStyle={styles.update}
                textStyle={styles.updateText}
                onPress={update}
              />
              <CustomButton text="Not Now" buttonStyle={styles.later} textStyle={styles.laterText} onPress={hide} />
            </View>
          )}
        </ScrollView>
        <PopUpCross onClose={hide} />
      </SafeAreaComponent>
    </ModalFrame>
  );
}
