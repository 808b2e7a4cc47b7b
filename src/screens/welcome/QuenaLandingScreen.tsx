import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import calculator from '@/assets/images/login/calculator.svg';
import message from '@/assets/images/login/message.svg';
import { BrandLogo } from '@/components/BrandLogo';
import { CustomButton } from '@/components/buttons';
import { PageControlView } from '@/components/investWidgets';
import { Pager } from '@/components/Pager';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { brand } from '@/config/brand';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';

import { useQuenaStyles } from './quenaStyles';

const { slides = [], about = '' } = brand.clientContent?.landing ?? {};

export function QuenaLandingScreen() {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const { top, bottom } = useSafeAreaInsets();
  const styles = useQuenaStyles();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <StatusBar barStyle="light-content" backgroundColor={colors.appPrimaryColor} />
      <View style={{ height: top, backgroundColor: colors.appPrimaryColor }} />
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.header}>
          <View style={styles.logo}>
            <BrandLogo />
          </View>
          <CustomButton text="Login" onPress={() => AppNavigator.navigate('Login')} buttonStyle={styles.login} />
        </View>
        <Pager index={selectedIndex} onNearestChange={setSelectedIndex} turnEvery={5000} label="Our services">
          {slides.map(({ title, info, url }) => (
            <LinearGradient
              key={title}
              colors={[colors.white, `${colors.appPrimaryColor}50`, `${colors.appSecondryColor}50`]}
              style={styles.slide}
            >
              <Picture source={{ uri: url }} resizeMode="cover" style={styles.picture} />
              <View style={styles.veil} />
              <Text look="title" style={styles.onPicture}>
                {title}
              </Text>
              <Text look="body" style={styles.onPicture}>
                {info}
              </Text>
            </LinearGradient>
          ))}
        </Pager>
        <PageControlView array={slides} selectedIndex={selectedIndex} />
        <Text look="heading" role="heading" style={styles.heading}>
          About <Text tone="brand">Us</Text>
        </Text>
        <Text look="body" tone="quiet" style={styles.about}>
          {about}
        </Text>
      </ScrollView>
      <View style={styles.bar}>
        <CustomButton
          text="Financial Calculators"
          image={calculator}
          imageStyle={styles.barIcon}
          onPress={() => AppNavigator.navigate('FinacialCalculator', { isFromLogin: true })}
          buttonStyle={styles.barButton}
          textStyle={styles.barText}
        />
        <CustomButton
          text="Contact Us"
          image={message}
          imageStyle={styles.contactIcon}
          onPress={() => AppNavigator.navigate('ContactUsAuth')}
          buttonStyle={[styles.barButton, styles.contact]}
          textStyle={styles.contactText}
        />
      </View>
    </View>
  );
}
