/*
 * Shows the goals as a strip that scrolls sideways, with one tile component handed in for every
 * goal. Loading counts only while there are no goals, so goals already shown stay in place during
 * a refresh.
 */
import { memo, type ComponentType } from 'react';
import { FlatList, View } from 'react-native';

import { Card } from '@/components/Card';
import { ShimmerView } from '@/components/shimmer';
import { NoGoals } from '@/shared/goals/NoGoals';

import type { LayoutProps } from '../../layoutProps';
import type { Looks } from '../looks';
import { Section } from '../Section';

import { goalStyles as styles } from './goalStyles';
import type { GoalProps } from './tiles';

interface Props extends Pick<LayoutProps, 'loading' | 'myGoals' | 'navigation' | 'aimvaneFactFinderLinks'> {
  look: Looks['goals'];
  /**
   * Has to be a component defined outside any render; one made anew at each render would have
   * React mount all tiles again.
   */
  Goal: ComponentType<GoalProps>;
}

export const MyGoals = memo(function MyGoals({
  loading,
  myGoals,
  navigation,
  aimvaneFactFinderLinks,
  look,
  Goal,
}: Props) {
  // Tiles with faces are cards themselves, so they get no card around them.
  const Frame = look.hasFaces ? Section : Card;
  // The waiting tile's name is a single space, which keeps the height of a line. Keys are
  // positions, so goals with the same id do not clash.
  return (
    <Frame title={look.title}>
      {myGoals.length === 0 && loading ? (
        <View style={[styles.strip, look.hasFaces && styles.wideStrip, styles.waiting]} aria-hidden>
          <Goal goal={{ goalId: '', GoalName: ' ' }} look={look} onPress={() => {}} />
          <ShimmerView />
        </View>
      ) : myGoals.length === 0 ? (
        <View style={[styles.empty, look.hasFaces && styles.face]}>
          <NoGoals links={aimvaneFactFinderLinks} />
        </View>
      ) : (
        <FlatList
          horizontal
          data={myGoals}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <Goal goal={item} look={look} onPress={() => navigation.navigate('GoalTracker', { goalId: item.goalId })} />
          )}
          showsHorizontalScrollIndicator={false}
          style={look.hasFaces && styles.toTheEdges}
          contentContainerStyle={[styles.strip, look.hasFaces && styles.wideStrip]}
        />
      )}
    </Frame>
  );
});
