import * as Linking from 'expo-linking';

/**
 * Hands over each address that opens the app, once: the phone goes on telling the last one until that is cleared. An
 * Android that had ended the app in the background tells a new one in no other way.
 */
export function watchLinks(listener: (address: string) => void) {
  const take = (address: string | null) => {
    Linking.clearInitialURL();
    if (address) listener(address);
  };
  take(Linking.getLinkingURL());
  const watching = Linking.addEventListener('url', ({ url }) => take(url));
  return () => watching.remove();
}
