import { useState } from 'react';
import { FlatList } from 'react-native';

import { InvestRow } from '@/components/investWidgets';
import { refreshView } from '@/components/refreshView';

const rows = Array.from({ length: 30 }, (_, index) => `Row ${index + 1}`);

export function Refreshing() {
  const [refreshing, setRefreshing] = useState(false);
  const [times, setTimes] = useState(0);
  const onRefresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setTimes((before) => before + 1);
    }, 1500);
  };
  return (
    <FlatList
      data={rows}
      refreshControl={refreshView({ refreshing, onRefresh })}
      renderItem={({ item }) => <InvestRow label={item} subLabel={`Refreshed ${times} times`} />}
    />
  );
}
