import { BuyOnlineInsuranceScreen } from './BuyOnlineInsuranceScreen';
import { NPSDashboardScreen } from './NPSDashboardScreen';
import { TransactDashboardScreen } from './TransactDashboardScreen';

export const screens = {
  TransactDashboard: TransactDashboardScreen,
  NPSDashboard: NPSDashboardScreen,
  BuyOnlineInsurance: BuyOnlineInsuranceScreen,
};
