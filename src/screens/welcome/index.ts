import { OnboardingInstructionsScreen } from './OnboardingInstructionsScreen';
import { QuenaLandingScreen } from './QuenaLandingScreen';

export const screens = { OnboardingInstructions: OnboardingInstructionsScreen, QuenaLanding: QuenaLandingScreen };
