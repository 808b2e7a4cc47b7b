import { RefreshControl } from 'react-native';

import { colors } from '@/theme/colors';

interface Refresh {
  refreshing?: boolean;
  onRefresh?: () => void;
}

/** What a scrolling list takes as its `refreshControl`. */
export const refreshView = ({ refreshing = false, onRefresh }: Refresh = {}) => (
  <RefreshControl
    refreshing={refreshing}
    onRefresh={() => onRefresh?.()}
    tintColor={colors.appPrimaryColor}
    colors={[colors.appPrimaryColor, colors.appSecondryColor]}
  />
);
