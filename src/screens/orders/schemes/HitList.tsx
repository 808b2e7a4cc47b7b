import { FlatList, StyleSheet, View } from 'react-native';

import { Nothing } from '@/components/Answers';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { useWayUp } from '../parts/useWayUp';

interface Props<Hit> {
  hits: readonly Hit[] | undefined;
  onChoose: (hit: Hit) => void;
}

/** The names that a search has found. */
export function HitList<Hit extends { schemeName: string }>({ hits, onChoose }: Props<Hit>) {
  const wayUp = useWayUp(hits?.length ?? 0, 0.5);
  return (
    <View style={styles.whole}>
      <FlatList
        {...wayUp.listProps}
        data={hits as Hit[] | undefined}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={10}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
        ListEmptyComponent={hits && <Nothing text="No schemes found." />}
        renderItem={({ item }) => (
          <Touchable style={styles.hit} onPress={() => onChoose(item)}>
            <Text look="name">{item.schemeName}</Text>
          </Touchable>
        )}
      />
      {wayUp.button}
    </View>
  );
}

const styles = StyleSheet.create({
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
});
