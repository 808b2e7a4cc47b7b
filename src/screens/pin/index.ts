import { SetPINScreen } from './SetPINScreen';
import { VerifyPINScreen } from './VerifyPINScreen';

declare module '@/session/routes' {
  interface RouteParams {
    VerifyPIN: { showBiometricFirst: boolean };
  }
}

export const screens = { SetPIN: SetPINScreen, VerifyPIN: VerifyPINScreen };
