/*
 * Draws one row of the goal list: a ring and a connecting line on the left, and a card with the
 * goal's figures on the right. The row keeps no state; a press anywhere on the card hands the goal
 * back through onGoalSelect. Age and year share one note, such as '45 Yrs, 2040', and a missing
 * one drops out together with its comma.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { FigureLine } from '@/components/Figures';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { GoalBar } from '@/shared/goals/GoalBar';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { corner, isNarrow, space } from '@/theme/layout';
import { percent } from '@/utils/amounts';
import { numberOf } from '@/utils/fields';
import { cutRupees } from '@/utils/money';

import type { GoalRecord } from './goals';

interface Props {
  /**
   * Drawn as it stands; amounts and percentages are still texts and are formatted in the row.
   */
  goal: GoalRecord;
  /**
   * The last ring has no line below it, so the road ends there.
   */
  isLast: boolean;
  /**
   * Receives the whole record, which the tracker passes on as the parameter of the details screen.
   */
  onGoalSelect: (goal: GoalRecord) => void;
}

/** One goal on the road through the years. */
export function GoalItem({ goal, isLast, onGoalSelect }: Props) {
  // A hook, so it has to run on every render and before any return.
  const styles = useGoalItemStyles();
  return (
    <View style={styles.row}>
      <View style={styles.road}>
        <View style={styles.ring} />
        {!isLast && <View style={styles.line} />}
      </View>
      <Touchable style={styles.card} onPress={() => onGoalSelect(goal)}>
        <Card>
          <View>
            <Text look="note" tone="quiet">
              {[goal.clientAgeOnTarget && `${goal.clientAgeOnTarget} Yrs`, goal.targetYear].filter(Boolean).join(', ')}
            </Text>
            <Text look="title">{goal.goalName}</Text>
          </View>
          <View style={styles.content}>
            <Picture source={goal.goalImage ? { uri: goal.goalImage } : undefined} style={styles.picture} />
            <View style={styles.figures}>
              <FigureLine label="Target:" value={cutRupees(goal.futureCost)} />
              <FigureLine label="Achieved:" value={cutRupees(goal.achieved)} />
              <GoalBar achievedPercent={numberOf(goal.achievedPercent)} />
              {!!goal.achievedPercent && <Text look="label">{percent(goal.achievedPercent)} Achieved</Text>}
            </View>
          </View>
        </Card>
      </Touchable>
    </View>
  );
}

/** Crores beside it stay whole. */
const pictureSize = isNarrow ? 40 : 72;

/**
 * The negative margin of the line must match the gap between rows in the list, or the road breaks
 * or overshoots. The picture's radius of 36 is half of 72 and more than half of 40, so it is round
 * in both sizes. On narrow screens a smaller gap also leaves more width to the figures.
 */
const useGoalItemStyles = brandStyles(() =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: space.s },
    road: { width: 16, alignItems: 'center' },
    ring: { width: 15, height: 15, borderWidth: 3, borderRadius: 8, borderColor: colors.appSecondryColor },
    // Down to the next ring, over the room between two rows.
    line: { flex: 1, width: 2, marginBottom: -space.m, backgroundColor: colors.appSecondryColor },
    card: { flex: 1, borderRadius: corner.card },
    content: { flexDirection: 'row', alignItems: 'center', gap: isNarrow ? space.s : space.l },
    picture: { width: pictureSize, height: pictureSize, borderRadius: 36, backgroundColor: colors.lightBackgroundGrey },
    figures: { flex: 1, gap: space.s },
  }),
);
