import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { Animated, ScrollView, Text, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import shining from '@/assets/images/sideMenu/shining.svg';
import background from '@/assets/images/sideMenu/updateBackground.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { ModalFrame } from '@/components/ModalFrame';
import { hasNativeDriver, sharedEndless } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { storeURL } from '@/config/build';
import { pointSymbol } from '@/config/symbols';
import { useAppField, useAppStore } from '@/context/appContext';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';

import { popUpStyles } from './popUpStyles';
import { whatsNewList } from './whatsNew';

const largest = 1.1;
const scale = new Animated.Value(largest);

const growTo = (toValue: number) =>
  Animated.timing(scale, {
    toValue,
    duration: 1000,
    delay: 300,
    useNativeDriver: hasNativeDriver,
    isInteraction: false,
  });

const useStars = sharedEndless(Animated.loop(Animated.sequence([growTo(0), growTo(largest)])));

const stars = [
  { top: '14%', left: '12%' },
  { top: '22%', right: '12%' },
  { top: '62%', right: '18%' },
] as const;

function ShiningPhone() {
  useStars();
  const styles = popUpStyles();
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
  const styles = popUpStyles();
  const store = useAppStore();
  const isShown = useAppField('showUpdatePopUp');
  const isUpdateAvailable = useAppField('isUpdateAvailable');
  const { data: news = [], isFetching, refetch } = useQuery(whatsNewList);
  const isMissing = isShown && news.length === 0;
  useEffect(() => {
    if (isMissing) refetch();
  }, [isMissing, refetch]);

  const hide = () => store.toggleShowUpdatePopUp(false);
  const update = () => {
    openURL(storeURL);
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
            {isMissing && !isFetching && <Text style={styles.text}>There is no news at the moment.</Text>}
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
        <CustomImageButton
          label="Close"
          image={close}
          containerStyle={styles.close}
          imageStyle={styles.closeIcon}
          onPress={hide}
        />
      </SafeAreaComponent>
    </ModalFrame>
  );
}
