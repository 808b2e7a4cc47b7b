import { useFonts } from 'expo-font';
import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { platformOS } from '@/platform/device';
import { loadSharedParts } from '@/platform/sharedParts';
import { FirstPicture } from '@/screens/splash/FirstPicture';
import { fontFiles } from '@/theme/fontFiles';

import '@/theme/browser.css';

/** The app itself, fetched once its first picture stands, which needs a small part of it. */
function useRoot(isPictureThere: boolean) {
  const [root, setRoot] = useState<ReactElement>();
  useEffect(() => {
    const load = () =>
      loadSharedParts()
        .then(() => import('@/navigation/Root'))
        .then(
          ({ Root }) => setRoot(<Root />),
          () => setTimeout(load, 3000),
        );
    if (isPictureThere) requestAnimationFrame(load);
  }, [isPictureThere]);
  return root;
}

/** The app does without fonts that do not come: the text can be read in another one. */
function useAreFontsHere() {
  const [areLoaded, failure] = useFonts(fontFiles);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 3000);
    return () => clearTimeout(timer);
  }, []);
  return areLoaded || failure !== null || isLate;
}

export function App() {
  const areFontsHere = useAreFontsHere();
  // A phone has its fonts in a moment, and keeps the wrong one for what it drew before. A browser does neither.
  const canDraw = areFontsHere || platformOS === 'web';
  const root = useRoot(canDraw);
  if (!canDraw) return null;
  return <View style={styles.app}>{(areFontsHere && root) || <FirstPicture />}</View>;
}

const styles = StyleSheet.create({ app: { flex: 1 } });
