import { PortTaken, startServer } from './index';

const port = Number(process.env.PORT || 4000);
const outsidePort = Number(process.env.OUTSIDE_PORT || port + 2);
const brand = process.env.BRAND;
const webApp = process.env.WEB_APP ?? 'dist';

startServer({ port, outsidePort, brand, webApp, log: console.log }).then(
  ({ url }) => console.log(`ready ${url}`),
  (error: unknown) => {
    const setting = error instanceof PortTaken && error.port === port ? 'PORT' : 'OUTSIDE_PORT';
    const advice = `Stop the program that uses it, or choose another, for example ${setting}=4100.`;
    console.error(error instanceof PortTaken ? `${error.message} ${advice}` : error);
    process.exitCode = 1;
  },
);
