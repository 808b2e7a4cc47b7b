import { VoltDashboardScreen } from './VoltDashboardScreen';
import { VoltInvestorProfileScreen } from './VoltInvestorProfileScreen';
import { VoltOnboardingScreen } from './VoltOnboardingScreen';
import { VoltTransactionLogsScreen } from './VoltTransactionLogsScreen';

export const screens = {
  VoltOnboarding: VoltOnboardingScreen,
  VoltDashboard: VoltDashboardScreen,
  VoltInvestorProfile: VoltInvestorProfileScreen,
  VoltTransactionLogs: VoltTransactionLogsScreen,
};
