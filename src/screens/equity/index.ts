import { EquityDashboardScreen } from './EquityDashboardScreen';
import { EquityMenuScreen } from './EquityMenuScreen';
import { EquityProfileScreen } from './EquityProfileScreen';
import { AddAndWithdrawFundsScreen } from './funds/AddAndWithdrawFundsScreen';
import { EquityHoldingsScreen } from './holdings/EquityHoldingsScreen';
import { HoldingDetailScreen } from './holdings/HoldingDetailScreen';
import { ShareSaleScreen } from './holdings/ShareSaleScreen';
import { IpoCheckoutScreen } from './ipo/IpoCheckoutScreen';
import { IpoDetailsScreen } from './ipo/IpoDetailsScreen';
import { IpoListScreen } from './ipo/IpoListScreen';

export const screens = {
  NewFabitScreen: EquityMenuScreen,
  IPODashboard: EquityDashboardScreen,
  IPOList: IpoListScreen,
  IPODetail: IpoDetailsScreen,
  IPOCheckout: IpoCheckoutScreen,
  IPOHoldings: EquityHoldingsScreen,
  HoldingDetail: HoldingDetailScreen,
  BuySellHoldin: ShareSaleScreen,
  IPOAddWithdrawFund: AddAndWithdrawFundsScreen,
  MyProfile: EquityProfileScreen,
};
