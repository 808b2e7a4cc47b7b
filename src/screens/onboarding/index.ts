import { BSERegistrationScreen } from './bse/BSERegistrationScreen';
import { KYCInstructionsScreen, ProcessScreen } from './kyc/IntroScreens';
import { VideoKYCDashboardScreen } from './kyc/VideoKYCDashboardScreen';

export const screens = {
  BSERegistration: BSERegistrationScreen,
  KYCInstructions: KYCInstructionsScreen,
  Process: ProcessScreen,
  VideoKYCDashboard: VideoKYCDashboardScreen,
};
