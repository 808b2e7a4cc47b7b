import { useState } from 'react';
import { View } from 'react-native';

import introGoals from '@/assets/images/onboarding/goals.svg';
import introInvest from '@/assets/images/onboarding/invest.svg';
import ombraGoals from '@/assets/images/onboarding/ombra/goals.svg';
import ombraInvest from '@/assets/images/onboarding/ombra/invest.svg';
import ombraPortfolio from '@/assets/images/onboarding/ombra/portfolio.svg';
import ombraReturns from '@/assets/images/onboarding/ombra/returns.svg';
import introPortfolio from '@/assets/images/onboarding/portfolio.svg';
import introReturns from '@/assets/images/onboarding/returns.svg';
import { CustomButton } from '@/components/buttons';
import { PageControlView } from '@/components/investWidgets';
import { Pager } from '@/components/Pager';
import { Picture, type PictureSource } from '@/components/Picture';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { Text } from '@/components/Text';
import { rightSymbol } from '@/config/symbols';
import { onboardingInstructionsList as slides, type IntroPicture } from '@/config/tables/introSlides';
import { enterApp } from '@/session/enterApp';
import { asyncStorageKeys, save } from '@/session/storage';
import { colors } from '@/theme/colors';
import { waitFor } from '@/utils/timing';

import { introSlidesStyles as styles } from './introSlidesStyles';

const pictures: Record<IntroPicture, PictureSource> = {
  introGoals,
  introPortfolio,
  introInvest,
  introReturns,
  ombraGoals,
  ombraPortfolio,
  ombraInvest,
  ombraReturns,
};

async function leave() {
  void save(asyncStorageKeys.onboardingShown, true);
  // A quick finger taps once too often: that tap is still for this page, not for what lies under it on the next.
  await waitFor(0.3);
  void enterApp();
}

export function IntroSlidesScreen() {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const goOn = () => (selectedIndex < slides.length - 1 ? setSelectedIndex(selectedIndex + 1) : leave());
  return (
    <SafeAreaComponent>
      <View role="main" style={styles.page}>
        <Pager index={selectedIndex} onNearestChange={setSelectedIndex} style={styles.pager}>
          {slides.map(({ title, subTitle, image }) => (
            <View key={title} style={styles.slide}>
              <Picture source={pictures[image]} tintColor={colors.appPrimaryColor} style={styles.picture} />
              <Text look="heading" role="heading" isCentered style={styles.title}>
                {title}
              </Text>
              <Text look="body" tone="quiet" isCentered style={styles.subTitle}>
                {subTitle}
              </Text>
            </View>
          ))}
        </Pager>
        <View style={styles.bar}>
          <CustomButton look="link" text="Skip" onPress={leave} buttonStyle={styles.skip} textStyle={styles.skipText} />
          <PageControlView array={slides} selectedIndex={selectedIndex} />
          <CustomButton
            look="link"
            text={`Next ${rightSymbol}`}
            label="Next"
            onPress={goOn}
            buttonStyle={styles.next}
          />
        </View>
      </View>
    </SafeAreaComponent>
  );
}
