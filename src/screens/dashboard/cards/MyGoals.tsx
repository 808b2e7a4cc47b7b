import { memo, useMemo } from 'react';
import { FlatList, View } from 'react-native';

import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';
import { GoalBar } from '@/shared/goals/GoalBar';
import { NoGoals } from '@/shared/goals/NoGoals';

import type { DashboardGoal, LayoutProps } from '../layoutProps';

import { goalStyles, goalTileStyles } from './goalStyles';
import type { Looks } from './looks';

interface GoalProps extends Pick<LayoutProps, 'navigation'> {
  goal: DashboardGoal;
  look: Looks['goals'];
}

function Goal({ goal, navigation, look }: GoalProps) {
  const styles = useMemo(() => goalTileStyles(look), [look]);
  const { goalId, GoalName, GoalImage, achievedPercent = 0 } = goal;
  return (
    <Touchable style={styles.tile} onPress={() => navigation.navigate('GoalTracker', { goalId })}>
      <Picture source={GoalImage ? { uri: GoalImage } : undefined} style={styles.picture} />
      <Text style={styles.name} numberOfLines={look.nameLines}>
        {GoalName}
      </Text>
      <GoalBar achievedPercent={achievedPercent} />
      <Text style={styles.percent} numberOfLines={2}>
        {achievedPercent}% Achieved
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
          <NoGoals links={aimvaneFactFinderLinks} />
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
