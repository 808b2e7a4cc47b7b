import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useRef, useState } from 'react';
import { StyleSheet, type FlatList, type FlatListProps } from 'react-native';

import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { layout, pageMargin, shadow } from '@/theme/layout';

/** Few entries need no way back to the top. */
const longList = 15;

/** A button that leads back to the top of a long list, once the list has been scrolled this many window heights. */
export function useWayUp(count: number, heights: number) {
  const styles = useStyles();
  const list = useRef<FlatList<any>>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  const onScroll: FlatListProps<any>['onScroll'] = ({ nativeEvent }) =>
    setIsFarDown(nativeEvent.contentOffset.y >= heights * layout.window.height);
  const button = isFarDown && count > longList && (
    <Touchable
      aria-label="Back to the top"
      style={styles.up}
      onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
    >
      <Picture source={ArrowUp} style={styles.arrow} />
    </Touchable>
  );
  return { listProps: { ref: list, scrollEventThrottle: 100, onScroll }, button };
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    up: {
      ...shadow.sheet,
      position: 'absolute',
      right: pageMargin,
      bottom: pageMargin,
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      backgroundColor: colors.appPrimaryColor,
    },
    arrow: { width: 22, height: 22, tintColor: textOn(colors.appPrimaryColor) },
  }),
);
