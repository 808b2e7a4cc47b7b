/*
 * Starts the server with settings from the environment, then prints its address or explains why it
 * could not start.
 */
import { PortTaken, startServer } from './index';

const port = Number(process.env.PORT || 4000);
const outsidePort = Number(process.env.OUTSIDE_PORT || port + 2);
const brand = process.env.BRAND;
const webApp = process.env.WEB_APP ?? 'dist';
const isForNetwork = Boolean(process.env.FOR_NETWORK);

// Text that is no number becomes NaN and fails both comparisons. PORT=65534 alone fails too, since
// the outside port then becomes 65536.
if (![port, outsidePort].every((number) => number > 0 && number < 65536)) {
  console.error(
    'PORT and OUTSIDE_PORT take numbers up to 65535; OUTSIDE_PORT is PORT plus 2 when you do not choose it.',
  );
  process.exit(1);
}

startServer({ port, outsidePort, isForNetwork, brand, webApp, log: console.log }).then(
  ({ url }) => console.log(`ready ${url}`),
  (error: unknown) => {
    process.exitCode = 1;
    if (!(error instanceof PortTaken)) return console.error(error);
    const setting = error.port === port ? 'PORT' : 'OUTSIDE_PORT';
    const advice = `Stop the program that uses it, or choose another, for example ${setting}=${error.port + 100}.`;
    console.error(`${error.message} ${advice}`);
  },
);
