import Constants from 'expo-constants';

const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';

/** The local platform server and the outside services, on the machine that serves the app to the phone. */
export const localServer = { platform: `http://${host}:4000`, outside: `http://${host}:4002` };
