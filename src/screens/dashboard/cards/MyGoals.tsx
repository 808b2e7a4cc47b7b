import { memo, useMemo } from 'react';
import { FlatList, View } from 'react-native';

import { AimvaneFactFinderForm } from '@/components/AimvaneFactFinderForm';
import { Picture } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';
import { goalDescription } from '@/config/tables/goals';

import type { DashboardGoal, LayoutProps } from '../layoutProps';

import { Card } from './Card';
import { goalProgress } from './goals';
import { goalStyles, goalTileStyles } from './goalStyles';
import type { Looks } from './looks';

interface GoalProps extends Pick<LayoutProps, 'navigation'> {
  goal: DashboardGoal;
  look: Looks['goals'];
}

function Goal({ goal, navigation, look }: GoalProps) {
  const styles = useMemo(() => goalTileStyles(look), [look]);
  const { goalId, GoalName, GoalImage } = goal;
  const { percent, remaining } = goalProgress(goal);
  return (
    <Touchable style={styles.tile} onPress={() => navigation.navigate('GoalTracker', { goalId })}>
      <Picture source={GoalImage ? { uri: GoalImage } : undefined} style={styles.picture} />
      <Text style={styles.name} numberOfLines={look.nameLines}>
        {GoalName}
      </Text>
      <View style={styles.bar}>
        <View style={[styles.achieved, { flex: percent }]} />
        <View style={{ flex: remaining }} />
      </View>
      <Text style={styles.percent} numberOfLines={2}>
        {percent}% Achieved
      </Text>
    </Touchable>
  );
}

interface Props extends Pick<LayoutProps, 'loading' | 'myGoals' | 'navigation' | 'aimvaneFactFinderLinks'> {
  look: Looks['goals'];
}

export const MyGoals = memo(function MyGoals({ loading, myGoals, navigation, aimvaneFactFinderLinks, look }: Props) {
  return (
    <Card title="My Goals">
      {myGoals.length === 0 ? (
        <View style={goalStyles.empty}>
          <Text style={goalStyles.description}>{goalDescription.description}</Text>
          <AimvaneFactFinderForm aimvaneFactFinderLinks={aimvaneFactFinderLinks} />
          {loading && <ShimmerView />}
        </View>
      ) : (
        <FlatList
          horizontal
          data={myGoals}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <Goal goal={item} navigation={navigation} look={look} />}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={goalStyles.strip}
        />
      )}
    </Card>
  );
});
