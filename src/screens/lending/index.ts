import { LDCAddToCartScreen } from './invest/LDCAddToCartScreen';
import { LDCCreateInvestmentScreen } from './invest/LDCCreateInvestmentScreen';
import { LDCInvestedSchemesScreen } from './invest/LDCInvestedSchemesScreen';
import { DuzOzeOnboardingScreen } from './onboarding/DuzOzeOnboardingScreen';
import { P2PDashboardScreen } from './P2PDashboardScreen';
import { DuzOzeDashboardScreen } from './wallet/DuzOzeDashboardScreen';
import { LDCInvestorDetailsScreen } from './wallet/LDCInvestorDetailsScreen';
import { LDCWalletTransactionsScreen } from './wallet/LDCWalletTransactionsScreen';

export const screens = {
  P2PDashboard: P2PDashboardScreen,
  DuzOzeOnboarding: DuzOzeOnboardingScreen,
  DuzOzeDashboard: DuzOzeDashboardScreen,
  LDCWalletTransactions: LDCWalletTransactionsScreen,
  LDCInvestorDetails: LDCInvestorDetailsScreen,
  LDCAddToCart: LDCAddToCartScreen,
  LDCCreateInvestment: LDCCreateInvestmentScreen,
  LDCInvestedSchemes: LDCInvestedSchemesScreen,
};
