import { assetScreens } from './assets/AssetDetailScreen';
import { GoalDetailsScreen } from './goals/GoalDetailsScreen';
import { GoalTrackerScreen } from './goals/GoalTrackerScreen';
import { CASHeldAwayReportScreen } from './heldAway/CASHeldAwayReportScreen';
import { CASTransactionDetailsScreen } from './heldAway/CASTransactionDetailsScreen';
import { FundAnalysisScreen } from './member/FundAnalysisScreen';
import { GraphicalAnalysisScreen } from './member/GraphicalAnalysisScreen';
import { MemberReportScreen } from './member/MemberReportScreen';
import { TransactionDetailsScreen } from './member/TransactionDetailsScreen';
import { PortfolioScreen } from './portfolio/PortfolioScreen';

export const screens = {
  Portfolio: PortfolioScreen,
  MemberReport: MemberReportScreen,
  TransactionDetails: TransactionDetailsScreen,
  FundAnalysis: FundAnalysisScreen,
  GraphicalAnalysis: GraphicalAnalysisScreen,
  CasReport: CASHeldAwayReportScreen,
  CasTransactionDetails: CASTransactionDetailsScreen,
  GoalTracker: GoalTrackerScreen,
  GoalDetails: GoalDetailsScreen,
  ...assetScreens,
};
