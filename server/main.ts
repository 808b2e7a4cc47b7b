import { PortTaken, startServer } from './index';

const { PORT, OUTSIDE_PORT, BRAND, WEB_APP = 'dist' } = process.env;
const port = Number(PORT || 4000);
const outsidePort = Number(OUTSIDE_PORT || port + 2);

startServer({ port, outsidePort, brand: BRAND, webApp: WEB_APP, log: console.log }).then(
  ({ url }) => console.log(`ready ${url}`),
  (error: unknown) => {
    const setting = error instanceof PortTaken && error.port === port ? 'PORT' : 'OUTSIDE_PORT';
    const advice = `Stop the program that uses it, or choose another, for example ${setting}=4100.`;
    console.error(error instanceof PortTaken ? `${error.message} ${advice}` : error);
    process.exitCode = 1;
  },
);
