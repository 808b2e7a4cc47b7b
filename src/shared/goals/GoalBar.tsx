/*
 * Draws progress as a thin bar of two parts whose flex weights come from goalProgress, so the
 * layout shares out the width and nothing is measured.
 */
import { StyleSheet, View } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';

import { goalProgress } from './progress';

/** How much of a goal is there already. */
export function GoalBar({ achievedPercent }: { achievedPercent?: number }) {
  // 45.5 gives weights 45.5 and 54.5; 120 gives 120 and 0, a full bar; undefined gives 0 and 0,
  // leaving the grey background.
  const { percent, remaining } = goalProgress(achievedPercent);
  return (
    <View style={styles.bar} aria-hidden>
      <View style={[styles.achieved, { flex: percent }]} />
      <View style={{ flex: remaining }} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    height: 7,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 3.5,
    backgroundColor: colors.lightgrey,
  },
  achieved: { backgroundColor: isOmbra ? colors.garfield : colors.appGreen },
});
