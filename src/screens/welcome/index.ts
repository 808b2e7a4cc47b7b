import { IntroSlidesScreen } from './IntroSlidesScreen';
import { QuenaLandingScreen } from './QuenaLandingScreen';

export const screens = { OnboardingInstructions: IntroSlidesScreen, QuenaLanding: QuenaLandingScreen };
