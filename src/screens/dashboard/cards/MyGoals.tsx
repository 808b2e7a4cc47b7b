import { memo } from 'react';
import { FlatList, Text, View } from 'react-native';

import { AimvaneFactFinderForm } from '@/components/AimvaneFactFinderForm';
import { Picture } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { Touchable } from '@/components/Touchable';
import { goalDescription } from '@/config/tables/goals';

import type { DashboardGoal, LayoutProps } from '../layoutProps';

import { Card } from './Card';
import { goalProgress } from './goals';
import { goalStyles as styles } from './goalStyles';
import { looks } from './looks';

const look = looks.default.goals;

function Goal({ goal, navigation }: { goal: DashboardGoal } & Pick<LayoutProps, 'navigation'>) {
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

type Props = Pick<LayoutProps, 'loading' | 'myGoals' | 'navigation' | 'aimvaneFactFinderLinks'>;

export const MyGoals = memo(function MyGoals({ loading, myGoals, navigation, aimvaneFactFinderLinks }: Props) {
  return (
    <Card title="My Goals">
      {myGoals.length === 0 ? (
        <View style={styles.empty}>
          <Text style={styles.description}>{goalDescription.description}</Text>
          <AimvaneFactFinderForm aimvaneFactFinderLinks={aimvaneFactFinderLinks} />
          {loading && <ShimmerView />}
        </View>
      ) : (
        <FlatList
          horizontal
          data={myGoals}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <Goal goal={item} navigation={navigation} />}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        />
      )}
    </Card>
  );
});
