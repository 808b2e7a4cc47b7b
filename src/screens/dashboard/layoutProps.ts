import type { AppNavigator } from '@/session/navigator';
import type { AimvaneFactFinderLinks } from '@/shared/goals/factFinder';
import type { FamilyLiveSIPSummary, FamilyMFReportSummary as PlatformSummary } from '@/utils/reports';

/** The family's funds in sum; an empty record until something is known. */
export interface HomeMFReport extends PlatformSummary {
  /** The day's change is hidden only when this is false. */
  showTodaysGain?: boolean;
}

export interface AllocationPoint {
  /** The member's first name. */
  name: string;
  y: number;
}

/** Named in other letters than the goals of the goal tracker. */
export interface DashboardGoal {
  goalId: string | number;
  GoalName?: string;
  GoalImage?: string;
  achievedPercent?: number;
}

export interface RecommendedCategory {
  catId: string | number;
  categoryName?: string;
  categoryImage?: string;
}

export interface VendrelStatus {
  vendrel?: unknown;
  name?: string;
  totalAmt?: string;
  atm_url?: string;
  passbook_url?: string;
  folio?: string;
}

/** What a layout, or a screen that it opens, may ask of the home screen. The object stays the same while it exists. */
export interface HomeScreen {
  setLoadingWebview: (isLoading: boolean) => void;
  setShowTabBar: (isShown: boolean) => void;
  /** A category's tile was tapped; without a category it opens the ways to invest. */
  investNowAction: (categoryId?: string | number) => void;
  getVendrelStatus: () => Promise<unknown>;
  getRecommendedFunds: () => Promise<unknown>;
}

/** All that a layout of the home screen knows. Layouts ask the platform for nothing themselves. */
export interface LayoutProps {
  /** The screen has only just opened: the family's card stands there alone, as a shape. */
  isOpening: boolean;
  /** The family's record is being fetched, or got lost on its first way: what is still empty may yet come. */
  loading: boolean;
  /** It got lost: there is nothing to show of the family, and nothing is on its way. */
  isMissing: boolean;
  /** The chart of the members' shares is loading. */
  loadingWebview: boolean;
  familyMFReport: HomeMFReport;
  familyMemberAllocation: AllocationPoint[];
  loadingRecommendedFunds: boolean;
  /** They could not be loaded, which does not mean that there are none. */
  areFundsMissing: boolean;
  recommendedFunds: RecommendedCategory[];
  myGoals: DashboardGoal[];
  refreshingVendrel: boolean;
  isVendrelMissing: boolean;
  /** The moment of a balance for which no newer one could be loaded. */
  oldVendrelDate: string;
  showVendrel: boolean;
  vendrelData: VendrelStatus;
  navigation: Pick<typeof AppNavigator, 'navigate'>;
  familyWiseLiveSIPData: FamilyLiveSIPSummary;
  liveSIPLoading: boolean;
  aimvaneFactFinderLinks: AimvaneFactFinderLinks;
  self: HomeScreen;
}
