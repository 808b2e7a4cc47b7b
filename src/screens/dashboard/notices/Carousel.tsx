import { Children, useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';

import { Pager } from '@/components/Pager';
import { PageControlView } from '@/components/investWidgets';

import { noticeStyles as styles } from './noticeStyles';

interface Props {
  label: string;
  turnEvery?: number;
}

/** Cards that pass by on the home screen; without any it takes no room. */
export function Carousel({ label, turnEvery = 4500, children }: PropsWithChildren<Props>) {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const cards = Children.toArray(children);
  if (cards.length === 0) return null;
  return (
    <View style={cards.length > 1 && styles.dotted}>
      <Pager label={label} turnEvery={turnEvery} onNearestChange={setSelectedIndex}>
        {cards}
      </Pager>
      {cards.length > 1 && <PageControlView array={cards} selectedIndex={selectedIndex} />}
    </View>
  );
}
