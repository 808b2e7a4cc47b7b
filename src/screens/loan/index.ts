import { LoanDashboardScreen } from './LoanDashboardScreen';
import { LoanLogScreen } from './LoanLogScreen';
import { LoanOnboardingScreen } from './LoanOnboardingScreen';
import { LoanProfileScreen } from './LoanProfileScreen';

export const screens = {
  VoltOnboarding: LoanOnboardingScreen,
  VoltDashboard: LoanDashboardScreen,
  VoltInvestorProfile: LoanProfileScreen,
  VoltTransactionLogs: LoanLogScreen,
};
