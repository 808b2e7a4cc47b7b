/*
 * Builds the pull-to-refresh element in the brand's colours by a plain function call, where both
 * options may be left out: it then is not refreshing, and a pull does nothing.
 */
import { PullToRefresh } from '@/platform/PullToRefresh';
import { colors } from '@/theme/colors';

interface Refresh {
  refreshing?: boolean;
  onRefresh?: () => void;
}

/** What a scrolling list takes as its `refreshControl`. */
export const refreshView = ({ refreshing = false, onRefresh }: Refresh = {}) => (
  <PullToRefresh
    refreshing={refreshing}
    onRefresh={() => onRefresh?.()}
    tintColor={colors.appPrimaryColor}
    colors={[colors.appPrimaryColor, colors.appSecondryColor]}
  />
);
