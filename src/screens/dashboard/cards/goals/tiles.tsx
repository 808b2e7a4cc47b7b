/*
 * Three goal tiles with the same props, so that the strip can be given whichever a layout wants.
 * Each gets its styles, picture and percentage from `useTile` and differs only in how it arranges
 * them.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { GoalBar } from '@/shared/goals/GoalBar';
import { percentText } from '@/shared/goals/progress';

import type { DashboardGoal } from '../../layoutProps';
import type { Looks } from '../looks';

import { goalTileStyles } from './goalStyles';

export interface GoalProps {
  goal: DashboardGoal;
  look: Looks['goals'];
  onPress: () => void;
}

/**
 * The sheet is kept for as long as `look` is the same object. Rows of the `looks` table are; a
 * look written inline would have a new sheet made at every render.
 */
function useTile({ goal, look }: GoalProps) {
  const styles = useMemo(() => goalTileStyles(look), [look]);
  // Without an image address the picture's grey ground is all there is to see.
  const source = goal.GoalImage ? { uri: goal.GoalImage } : undefined;
  // The percentage comes without its sign, which each tile adds itself, while the bars take the
  // goal's raw number.
  return {
    styles,
    picture: <Picture source={source} style={styles.picture} />,
    percent: percentText(goal.achievedPercent),
  };
}

/** Picture, name and progress below each other. */
export function ColumnGoal(props: GoalProps) {
  const { goal, look, onPress } = props;
  const { styles, picture, percent } = useTile(props);
  // The automatic top margin of `progress` pushes bar and label to the bottom when the tile is
  // higher than its content. For 45 the label reads "Achieved 45%" or "45% Achieved".
  return (
    <Touchable style={styles.tile} onPress={onPress}>
      {picture}
      <Text look="name" isCentered numberOfLines={look.nameLines}>
        {goal.GoalName}
      </Text>
      <View style={styles.progress}>
        <GoalBar achievedPercent={goal.achievedPercent} />
        <Text look="label" tone="plain" numberOfLines={2}>
          {look.wordFirst ? `Achieved ${percent}%` : `${percent}% Achieved`}
        </Text>
      </View>
    </Touchable>
  );
}

/** The picture at the left of everything else. */
export function RowGoal(props: GoalProps) {
  const { goal, look, onPress } = props;
  const { styles, picture, percent } = useTile(props);
  // `row` follows `tile` so that its direction and gap win. The figure is nested in the label to
  // let both flow as one text.
  return (
    <Touchable style={[styles.tile, styles.row]} onPress={onPress}>
      {picture}
      <View style={styles.texts}>
        <Text look="name" numberOfLines={look.nameLines}>
          {goal.GoalName}
        </Text>
        <GoalBar achievedPercent={goal.achievedPercent} />
        <Text look="label" tone="plain">
          <Text look="figure" style={styles.percent}>
            {percent}%
          </Text>
          {' Achieved'}
        </Text>
      </View>
    </Touchable>
  );
}

/** The share achieved stands in the tile's corner. */
export function BadgeGoal(props: GoalProps) {
  const { goal, look, onPress } = props;
  const { styles, picture, percent } = useTile(props);
  // `underBadge` takes away the top padding and `top` cancels the right one, which brings the
  // badge into the corner.
  return (
    <Touchable style={[styles.tile, styles.underBadge]} onPress={onPress}>
      <View style={styles.top}>
        <Text look="label" tone="plain">
          Achieved
        </Text>
        <View style={styles.badge}>
          <Text look="figure" style={styles.badgeText}>
            {percent}%
          </Text>
        </View>
      </View>
      {picture}
      <Text look="name" isCentered numberOfLines={look.nameLines}>
        {goal.GoalName}
      </Text>
    </Touchable>
  );
}
