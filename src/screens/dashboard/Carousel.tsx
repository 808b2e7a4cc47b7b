import { Children, useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';

import { Pager } from '@/components/Pager';
import { PageControlView } from '@/components/investWidgets';

import { noticeStyles as styles } from './noticeStyles';

/** Cards that pass by on the home screen; without any it takes no room. */
export function Carousel({ label, children }: PropsWithChildren<{ label: string }>) {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const cards = Children.toArray(children);
  if (cards.length === 0) return null;
  return (
    <View>
      <Pager label={label} turnEvery={4500} onNearestChange={setSelectedIndex}>
        {cards}
      </Pager>
      {cards.length > 1 && (
        <View style={styles.dots}>
          <PageControlView array={cards} selectedIndex={selectedIndex} />
        </View>
      )}
    </View>
  );
}
