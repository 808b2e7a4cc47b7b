/** Where the local platform server listens; `npm run dev` tells the app when it is another port. */
const port = Number(process.env.EXPO_PUBLIC_PORT ?? 4000);

export const localPorts = { platform: port, outside: port + 2 };
