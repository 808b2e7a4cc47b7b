import { useFonts } from 'expo-font';
import { useEffect, useState, type ReactElement } from 'react';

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

export function App() {
  const [areFontsHere, fontError] = useFonts(fontFiles);
  const canDraw = areFontsHere || fontError !== null;
  const root = useRoot(canDraw);
  if (!canDraw) return null;
  return root ?? <FirstPicture />;
}
