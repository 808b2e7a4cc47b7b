import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

const isIOS = Platform.OS === 'ios';

/** How investors know their phone's sensor; a phone that offers several lets them choose. */
function nameOf(types: AuthenticationType[]) {
  if (types.length > 1) return 'Biometrics';
  if (types[0] === AuthenticationType.FACIAL_RECOGNITION) return isIOS ? 'Face ID' : 'Face Unlock';
  return isIOS ? 'Touch ID' : 'Fingerprint';
}

export const biometrics = {
  /** The sensor's kind; fails when there is none or nothing is enrolled. */
  async checkSensor(): Promise<string> {
    if (!(await isEnrolledAsync())) throw new Error('No biometrics on this phone');
    return nameOf(await supportedAuthenticationTypesAsync());
  },

  /** Shows the phone's own prompt; fails when it is refused or cancelled. The app's PIN stands in for the phone's. */
  async authenticate() {
    const result = await authenticateAsync({
      promptMessage: isIOS
        ? 'Scan your fingerprint on the device scanner to continue'
        : 'Authenticate for secure login.',
      promptSubtitle: 'Please scan your biometrics.',
      disableDeviceFallback: true,
      fallbackLabel: '',
    });
    if (!result.success) throw new Error(result.error);
  },

  release() {
    if (!isIOS) cancelAuthenticate().catch(() => {});
  },
};
