import * as Linking from 'expo-linking';

/** Hands over the address that opened the app, and each one that is opened while it runs. */
export function watchLinks(listener: (address: string | null) => void) {
  Linking.getInitialURL().then(listener, () => {});
  Linking.addEventListener('url', ({ url }) => listener(url));
}
