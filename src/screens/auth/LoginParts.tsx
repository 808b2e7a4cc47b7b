import { useRef } from 'react';
import { View, type TextInput } from 'react-native';

import next from '@/assets/images/login/next.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { Text } from '@/components/Text';
import { hasOwnKeys } from '@/platform/ownKeys';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';

import type { LoginLook, LoginPart } from './loginLooks';
import type { useLoginStyles } from './loginStyles';
import { UserNameField } from './UserNameField';

export interface LoginPartProps {
  look: LoginLook;
  styles: ReturnType<typeof useLoginStyles>;
  userName: string;
  password: string;
  /** The platform gave the password; it stays hidden until the field has been emptied. */
  isPasswordGiven: boolean;
  changeUserName: (text: string) => void;
  changePassword: (text: string) => void;
  logIn: () => void;
  register: () => void;
}

const openOTP = () => AppNavigator.navigate('LoginViaOTP');
const openForgotPassword = () => AppNavigator.navigate('ForgotPassword');

/** The return key goes on where a computer has one; a phone's only puts the keyboard away. */
function Fields({
  look,
  styles,
  userName,
  password,
  changeUserName,
  changePassword,
  isPasswordGiven,
  logIn,
}: LoginPartProps) {
  const passwordField = useRef<TextInput>(null);
  const field = { showHeader: look.hasHeaders, showLeftView: Boolean(look.icons), leftImageStyles: styles.fieldIcon };
  return (
    <View role="form" aria-label="Login">
      <UserNameField
        {...field}
        header={look.userName}
        leftImage={look.icons?.userName}
        value={userName}
        onChangeText={changeUserName}
        onSubmitEditing={() => hasOwnKeys && (password ? logIn() : passwordField.current?.focus())}
      />
      <CustomTextInput
        {...field}
        name="password"
        header="Password"
        placeHolder="Password"
        leftImage={look.icons?.password}
        secureTextEntry
        staysHidden={isPasswordGiven}
        autoComplete="current-password"
        textContentType="password"
        textInputRef={(field) => void (passwordField.current = field)}
        value={password}
        onChangeText={changePassword}
        onSubmitEditing={() => hasOwnKeys && logIn()}
      />
    </View>
  );
}

const Forgot = ({ look, styles }: LoginPartProps) => (
  <CustomButton
    text={look.forgot}
    buttonStyle={[styles.link, styles.forgot]}
    textStyle={styles.forgotText}
    onPress={openForgotPassword}
  />
);

const RoundLogin = ({ look, styles, logIn }: LoginPartProps) => (
  <CustomImageButton
    label={look.login}
    image={next}
    imageStyle={[styles.arrow, { tintColor: textOn(colors.appPrimaryColor) }]}
    containerStyle={styles.roundLogin}
    onPress={logIn}
  />
);

const OTP = ({ styles }: LoginPartProps) => (
  <CustomButton text="Login via OTP" buttonStyle={styles.otp} textStyle={styles.otpText} onPress={openOTP} />
);

const Or = ({ styles }: LoginPartProps) => (
  <View style={styles.or}>
    <View style={styles.orLine} />
    <Text style={styles.orText}> OR </Text>
    <View style={styles.orLine} />
  </View>
);

export const loginParts: Record<LoginPart, (props: LoginPartProps) => React.ReactNode> = {
  texts: ({ look, styles }) => (
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {look.title}
        {look.top === 'ombra' && <Text style={{ color: colors.appPrimaryColor }}>!</Text>}
      </Text>
      {look.subtitle && <Text style={styles.subtitle}>{look.subtitle}</Text>}
    </View>
  ),
  fields: Fields,
  forgot: Forgot,
  login: ({ look, styles, logIn }) => <CustomButton text={look.login} buttonStyle={styles.login} onPress={logIn} />,
  'round login': RoundLogin,
  'round login and otp': (props) => (
    <View style={props.styles.links}>
      <RoundLogin {...props} />
      <Text style={props.styles.orText}> OR </Text>
      <OTP {...props} />
    </View>
  ),
  otp: OTP,
  'otp and forgot': (props) => (
    <View style={props.styles.links}>
      <CustomButton
        text="Login via OTP"
        buttonStyle={props.styles.link}
        textStyle={props.styles.otpLinkText}
        onPress={openOTP}
      />
      <Forgot {...props} />
    </View>
  ),
  or: Or,
  'or register': Or,
  register: ({ look, styles, register }) => (
    <CustomButton
      text={look.register}
      buttonStyle={styles.register}
      textStyle={styles.registerText}
      onPress={register}
    />
  ),
  contact: ({ styles }) => (
    <Text style={styles.contact}>
      If you’d like to register or get onboarded on this app, please reach out via the{' '}
      <Text role="link" style={styles.contactLink} onPress={() => AppNavigator.navigate('ContactUsAuth')}>
        Contact Us
      </Text>
      .
    </Text>
  ),
};
