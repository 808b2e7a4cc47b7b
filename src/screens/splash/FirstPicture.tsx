import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SOLVANE_CLIENTS as clients, appCustomizationClient } from '@/config/build';
import { layout } from '@/theme/layout';

import { GenericSplash } from './GenericSplash';
import { SplashFrame } from './SplashFrame';
import { splashTime } from './splashTime';

/** These firms' pictures are no part of anybody else's first load. */
export const hasOwnPictures = [clients.OMBRA, clients[32860], clients[915], clients[30526]].some(
  (client) => client === appCustomizationClient,
);

/** What a splash is drawn with until such pictures have come. */
export const FirstSplash = hasOwnPictures ? SplashFrame : GenericSplash;

let firstPictureAt: number | undefined;

/** How long the first picture has stood before the splash that takes its place; 0 for every later splash. */
export function waitedAlready() {
  const waited = firstPictureAt === undefined ? 0 : Date.now() - firstPictureAt;
  firstPictureAt = undefined;
  return Math.max(0, waited);
}

/** What the splash shows before anything is known, and before the rest of the app is there. */
export function FirstPicture() {
  const [loading, setLoading] = useState(false);
  useEffect(() => {
    firstPictureAt = Date.now();
    const timer = setTimeout(() => setLoading(true), splashTime);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.app}>
      <FirstSplash loading={loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1, width: '100%', maxWidth: layout.window.width, alignSelf: 'center' },
});
