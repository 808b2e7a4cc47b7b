import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Nothing } from '@/components/Answers';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { layout, pageMargin, shadow, space } from '@/theme/layout';

interface Props<Hit> {
  hits: readonly Hit[] | undefined;
  onChoose: (hit: Hit) => void;
}

/** Few hits need no way back to the top. */
const longList = 15;

/** The names that a search has found. */
export function HitList<Hit extends { schemeName: string }>({ hits, onChoose }: Props<Hit>) {
  const styles = useStyles();
  const list = useRef<FlatList<Hit>>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  return (
    <View style={styles.whole}>
      <FlatList
        ref={list}
        data={hits as Hit[] | undefined}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={10}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsFarDown(nativeEvent.contentOffset.y >= layout.window.height / 2)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={hits && <Nothing text="No schemes found." />}
        renderItem={({ item }) => (
          <Touchable style={styles.hit} onPress={() => onChoose(item)}>
            <Text look="name">{item.schemeName}</Text>
          </Touchable>
        )}
      />
      {isFarDown && hits && hits.length > longList && (
        <Touchable
          aria-label="Back to the top"
          style={styles.up}
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
        >
          <Picture source={ArrowUp} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    whole: { flex: 1 },
    list: { flexGrow: 1, backgroundColor: colors.white },
    hit: {
      minHeight: 52,
      justifyContent: 'center',
      paddingHorizontal: pageMargin,
      paddingVertical: space.s,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: ground.line,
    },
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
