import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { HitRow } from '../parts/HitRow';
import { useWayUp } from '../parts/useWayUp';

interface Props<Hit> {
  hits: readonly Hit[] | undefined;
  /** Stands there when there is none. */
  none: ReactElement | undefined;
  onChoose: (hit: Hit) => void;
}

/** The names that a search has found. */
export function HitList<Hit extends { schemeName: string }>({ hits, none, onChoose }: Props<Hit>) {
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
        ListEmptyComponent={none}
        renderItem={({ item }) => <HitRow schemeName={item.schemeName} onPress={() => onChoose(item)} />}
      />
      {wayUp.button}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  list: { flexGrow: 1 },
});
