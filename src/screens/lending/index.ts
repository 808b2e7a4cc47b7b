import { LendingCheckoutScreen } from './invest/LendingCheckoutScreen';
import { LendingHoldingsScreen } from './invest/LendingHoldingsScreen';
import { LendingPurchaseScreen } from './invest/LendingPurchaseScreen';
import { LendingStartScreen } from './LendingStartScreen';
import { LendingOnboardingScreen } from './onboarding/LendingOnboardingScreen';
import { LendingDashboardScreen } from './wallet/LendingDashboardScreen';
import { LendingProfileScreen } from './wallet/LendingProfileScreen';
import { WalletLogScreen } from './wallet/WalletLogScreen';

export const screens = {
  P2PDashboard: LendingStartScreen,
  DuzOzeOnboarding: LendingOnboardingScreen,
  DuzOzeDashboard: LendingDashboardScreen,
  LDCWalletTransactions: WalletLogScreen,
  LDCInvestorDetails: LendingProfileScreen,
  LDCAddToCart: LendingPurchaseScreen,
  LDCCreateInvestment: LendingCheckoutScreen,
  LDCInvestedSchemes: LendingHoldingsScreen,
};
