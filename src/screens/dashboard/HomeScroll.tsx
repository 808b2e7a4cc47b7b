import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { hasNativeDriver } from '@/components/motion';
import { refreshView } from '@/components/refreshView';
import { useKeptPlace } from '@/platform/keptPlace';

import { dashboardStyles as styles } from './dashboardStyles';

interface Props {
  /** What has news to tell. It comes when it likes, so it grows upwards, out of sight, and its lower edge peeps out. */
  notices: ReactNode;
  isRefreshing: boolean;
  refresh: () => void;
}

/** The home screen's column. It opens on the family's money, which nothing moves. */
export function HomeScroll({ notices, isRefreshing, refresh, children }: PropsWithChildren<Props>) {
  const { scroll, above } = useKeptPlace();
  return (
    <ScrollView
      {...scroll}
      style={styles.scroll}
      showsVerticalScrollIndicator={false}
      automaticallyAdjustKeyboardInsets
      // In the browser any movement of the list counts as a drag, and would take the focus out of a field.
      keyboardDismissMode={hasNativeDriver ? 'on-drag' : 'none'}
      keyboardShouldPersistTaps="handled"
      refreshControl={refreshView({ refreshing: isRefreshing, onRefresh: refresh })}
    >
      <View {...above} style={styles.notices}>
        {notices}
      </View>
      <View role="main" style={styles.figures}>
        {children}
      </View>
    </ScrollView>
  );
}
