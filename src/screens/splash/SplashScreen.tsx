import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useAppStore } from '@/context/appContext';

import { takeLook, travel } from './road';

export function SplashScreen() {
  const store = useAppStore();
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    const road = new AbortController();
    store.resetState();
    takeLook();
    travel(store, road, () => setLoading(true));
    return () => road.abort();
  }, [store]);

  return <View>{loading && <ActivityIndicator />}</View>;
}
