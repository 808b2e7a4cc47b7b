import { assetScreens } from './assets/AssetDetailScreen';
import { GoalDetailsScreen } from './goals/GoalDetailsScreen';
import { GoalTrackerScreen } from './goals/GoalTrackerScreen';
import { PortfolioScreen } from './portfolio/PortfolioScreen';

export const screens = {
  Portfolio: PortfolioScreen,
  GoalTracker: GoalTrackerScreen,
  GoalDetails: GoalDetailsScreen,
  ...assetScreens,
};
