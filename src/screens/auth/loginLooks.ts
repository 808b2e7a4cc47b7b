import type { FC } from 'react';
import type { SvgProps } from 'react-native-svg';

import email from '@/assets/images/login/email.svg';
import lock from '@/assets/images/login/password.svg';
import user from '@/assets/images/login/user.svg';
import { appTypes } from '@/config/build';
import { brand, type AppType } from '@/config/brand';

import type { LoginLayout } from './login';

export type LoginPart =
  | 'texts'
  | 'fields'
  | 'forgot'
  | 'login'
  | 'round login'
  | 'round login and otp'
  | 'otp'
  | 'otp and forgot'
  | 'or'
  | 'or register'
  | 'register'
  | 'contact';

export interface LoginLook {
  /** What stands above the form: a logo that it scrolls over, or one that scrolls with it. */
  top: 'fixed logo' | 'band' | 'logo' | 'ombra';
  title?: string;
  subtitle?: string;
  userName: string;
  hasHeaders: boolean;
  icons?: { userName: FC<SvgProps>; password: FC<SvgProps> };
  forgot: string;
  login: string;
  register: string;
  /** From top to bottom, on the card and then below it. */
  card: LoginPart[];
  below: LoginPart[];
}

const texts = {
  userName: 'Username or Email',
  forgot: 'Forgot Password?',
  login: 'Login',
  register: 'Register Now',
};

const icons = { userName: email, password: lock };

export const loginLooks: Record<LoginLayout, LoginLook> = {
  login1: {
    ...texts,
    top: 'fixed logo',
    title: 'Welcome',
    subtitle: 'Sign in to continue',
    hasHeaders: true,
    icons,
    card: ['texts', 'fields', 'forgot', 'login', 'otp', 'contact', 'or register', 'register'],
    below: [],
  },
  login2: {
    ...texts,
    top: 'fixed logo',
    title: 'Login Your Account',
    hasHeaders: false,
    icons,
    card: ['texts', 'fields', 'forgot', 'login', 'or', 'otp', 'contact'],
    below: ['register'],
  },
  login3: {
    ...texts,
    top: 'fixed logo',
    hasHeaders: false,
    icons,
    card: ['fields', 'forgot'],
    below: ['round login', 'or', 'otp', 'contact', 'register'],
  },
  login4: {
    ...texts,
    top: 'fixed logo',
    title: 'Please login to continue',
    hasHeaders: false,
    icons,
    forgot: 'Forgot password?',
    card: ['texts', 'fields'],
    below: ['forgot', 'round login and otp', 'contact', 'register'],
  },
  login5: {
    ...texts,
    top: 'band',
    hasHeaders: true,
    forgot: 'Forgot password?',
    card: ['fields', 'login', 'otp and forgot', 'contact', 'or register', 'register'],
    below: [],
  },
  login: {
    ...texts,
    top: 'logo',
    title: 'Welcome',
    subtitle: 'Please provide your login credentials',
    userName: 'Username',
    hasHeaders: true,
    card: ['texts', 'fields', 'otp and forgot', 'login', 'register', 'contact'],
    below: [],
  },
  ombra: {
    top: 'ombra',
    title: 'Welcome Back',
    subtitle: brand.clientContent?.invitation,
    userName: 'Username or Email',
    hasHeaders: true,
    icons: { userName: user, password: lock },
    forgot: 'Forgot password?',
    login: 'Sign In',
    register: 'Sign Up',
    card: ['texts', 'fields', 'otp and forgot', 'login', 'or register', 'register'],
    below: [],
  },
};

const onlyIn: Partial<Record<LoginPart, AppType>> = {
  register: appTypes.robo,
  'or register': appTypes.robo,
  contact: appTypes.personalize,
};

/** What a build of this kind offers; only some let investors register themselves. */
export const partsFor = (appType: AppType, parts: LoginPart[]) =>
  parts.filter((part) => (onlyIn[part] ?? appType) === appType);
