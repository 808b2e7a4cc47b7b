import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { LoginScreen } from './LoginScreen';
import { LoginViaOTPScreen } from './LoginViaOTPScreen';
import type { RegisterData } from './register';
import { RegisterScreen } from './RegisterScreen';
import { VerifyLoginViaOTPScreen } from './VerifyLoginViaOTPScreen';
import { VerifyOTPScreen } from './VerifyOTPScreen';

declare module '@/session/routes' {
  interface RouteParams {
    Login: { isFromVerifyPin?: boolean; account?: { userName: string; password: string } } | undefined;
    VerifyOTP: { registerData: RegisterData; sentTo?: string };
    VerifyLoginViaOTP: { username: string; sentTo?: string };
    FinacialCalculator: { isFromLogin: boolean };
  }
}

export const screens = {
  Login: LoginScreen,
  Register: RegisterScreen,
  VerifyOTP: VerifyOTPScreen,
  LoginViaOTP: LoginViaOTPScreen,
  VerifyLoginViaOTP: VerifyLoginViaOTPScreen,
  ForgotPassword: ForgotPasswordScreen,
};
