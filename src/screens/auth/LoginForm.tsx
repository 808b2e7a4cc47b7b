import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/images/arrow.svg';
import background from '@/assets/images/login/background.svg';
import calculator from '@/assets/images/login/calculator.svg';
import faq from '@/assets/images/login/faq.svg';
import message from '@/assets/images/login/message.svg';
import { BrandLogo } from '@/components/BrandLogo';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { Picture } from '@/components/Picture';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { Text } from '@/components/Text';
import { kestraConstants, tagline } from '@/config/build';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';

import { isCommon, type LoginLayout } from './login';
import { loginLooks, partsFor, type LoginPart } from './loginLooks';
import { loginParts, type LoginPartProps } from './LoginParts';
import { barInks, loginGradient, useLoginStyles } from './loginStyles';

const { appType } = kestraConstants;

type Styles = LoginPartProps['styles'];

function Background({ name, styles }: { name: LoginLayout; styles: Styles }) {
  const gradient = loginGradient(name);
  if (gradient) return <LinearGradient colors={gradient} style={styles.background} />;
  if (name !== 'login1') return null;
  return (
    <View style={[styles.background, { backgroundColor: `${colors.appPrimaryColor}25` }]}>
      <Picture
        source={background}
        resizeMode="cover"
        tintColor={colors.appPrimaryColor}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

function Top({ top, styles }: { top: (typeof loginLooks)[LoginLayout]['top']; styles: Styles }) {
  const logo = !isCommon && <BrandLogo />;
  if (top === 'fixed logo') return <View style={styles.top} />;
  if (top === 'band') {
    const ends = [`${colors.appPrimaryColor}20`, `${colors.appSecondryColor}20`] as const;
    return (
      <LinearGradient colors={ends} start={[0, 0]} end={[1, 0]} style={styles.top}>
        {logo}
      </LinearGradient>
    );
  }
  return (
    <View style={styles.top}>
      {logo}
      {top === 'ombra' && tagline && (
        <Text style={styles.tagline}>
          {tagline[0]} <Text style={{ color: colors.garfield }}>{tagline[1]}</Text>
        </Text>
      )}
    </View>
  );
}

function BottomBar({ name, styles }: { name: LoginLayout; styles: Styles }) {
  const [leftInk, rightInk] = barInks(name);
  return (
    <View style={styles.bar}>
      <CustomButton
        text="Financial Calculators"
        image={calculator}
        imageStyle={[styles.barIcon, { tintColor: leftInk }]}
        buttonStyle={styles.barLeft}
        textStyle={[styles.barText, { color: leftInk }]}
        onPress={() => AppNavigator.navigate('FinacialCalculator', { isFromLogin: true })}
      />
      <View style={styles.barRule} />
      <CustomButton
        text={isCommon ? 'FAQ' : 'Contact Us'}
        image={isCommon ? faq : message}
        imageStyle={[styles.barIcon, { tintColor: rightInk }]}
        buttonStyle={styles.barRight}
        textStyle={[styles.barText, { color: rightInk }]}
        onPress={() => AppNavigator.navigate(isCommon ? 'FAQ' : 'ContactUsAuth')}
      />
    </View>
  );
}

interface Props extends Omit<LoginPartProps, 'look' | 'styles'> {
  name: LoginLayout;
  isLoading: boolean;
  canGoBack: boolean;
}

export function LoginForm({ name, isLoading, canGoBack, ...form }: Props) {
  const look = loginLooks[name];
  const styles = useLoginStyles(name);
  const draw = (part: LoginPart) => {
    const Part = loginParts[part];
    return <Part key={part} {...form} look={look} styles={styles} />;
  };

  return (
    <SafeAreaComponent>
      <View role="main" style={styles.body}>
        <Background name={name} styles={styles} />
        {look.top === 'fixed logo' && !isCommon && (
          <View style={styles.fixedLogo}>
            <BrandLogo />
          </View>
        )}
        <FormScroll contentContainerStyle={styles.content} bounces={name === 'login'}>
          <Top top={look.top} styles={styles} />
          <View style={styles.card}>{partsFor(appType, look.card).map(draw)}</View>
          {look.below.length > 0 && <View style={styles.below}>{partsFor(appType, look.below).map(draw)}</View>}
        </FormScroll>
        <BottomBar name={name} styles={styles} />
        {canGoBack && (
          <CustomImageButton
            label="Back"
            image={arrow}
            imageStyle={styles.backIcon}
            containerStyle={styles.back}
            onPress={() => AppNavigator.goBack()}
          />
        )}
        {isLoading && <Loader />}
      </View>
    </SafeAreaComponent>
  );
}
