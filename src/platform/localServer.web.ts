import { localPorts } from './localPorts';

const page = typeof window === 'undefined' ? undefined : window.location;

const beside = (port: number) => `${page?.protocol ?? 'http:'}//${page?.hostname ?? 'localhost'}:${port}`;

const outsideServices = () => {
  const named = document.querySelector<HTMLMetaElement>('meta[name="outside-services"]')?.content;
  return named ?? beside(Number(page?.port || 80) + 2);
};

/** In a browser the platform is where the page came from; during development that is the bundler. */
export const localServer =
  page?.origin && !__DEV__
    ? { platform: page.origin, outside: outsideServices() }
    : { platform: beside(localPorts.platform), outside: beside(localPorts.outside) };
