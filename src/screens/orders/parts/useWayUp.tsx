import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useRef, useState } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import { layout } from '@/theme/layout';

import { RoundButton } from './RoundButton';

/** Few entries need no way back to the top. */
const longList = 15;

/** A button that leads back to the top of a long list, once the list has been scrolled this many window heights. */
export function useWayUp(count: number, heights: number) {
  const list = useRef<FlatList<any>>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  const onScroll: FlatListProps<any>['onScroll'] = ({ nativeEvent }) =>
    setIsFarDown(nativeEvent.contentOffset.y >= heights * layout.window.height);
  const button = isFarDown && count > longList && (
    <RoundButton
      label="Back to the top"
      image={ArrowUp}
      onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
    />
  );
  return { listProps: { ref: list, scrollEventThrottle: 100, onScroll }, button };
}
