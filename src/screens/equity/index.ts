import { AddAndWithdrawFundsScreen } from './funds/AddAndWithdrawFundsScreen';
import { FabitDashboardScreen } from './FabitDashboardScreen';
import { BuySellHoldingScreen } from './holdings/BuySellHoldingScreen';
import { HoldingDetailScreen } from './holdings/HoldingDetailScreen';
import { IpoHoldingsScreen } from './holdings/IpoHoldingsScreen';
import { IpoCheckoutScreen } from './ipo/IpoCheckoutScreen';
import { IpoDetailsScreen } from './ipo/IpoDetailsScreen';
import { IpoListScreen } from './ipo/IpoListScreen';
import { MyProfileFabitsScreen } from './MyProfileFabitsScreen';
import { NewFabitScreen } from './NewFabitScreen';

export const screens = {
  NewFabitScreen,
  IPODashboard: FabitDashboardScreen,
  IPOList: IpoListScreen,
  IPODetail: IpoDetailsScreen,
  IPOCheckout: IpoCheckoutScreen,
  IPOHoldings: IpoHoldingsScreen,
  HoldingDetail: HoldingDetailScreen,
  BuySellHoldin: BuySellHoldingScreen,
  IPOAddWithdrawFund: AddAndWithdrawFundsScreen,
  MyProfile: MyProfileFabitsScreen,
};
