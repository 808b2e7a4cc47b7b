const page = typeof window === 'undefined' ? undefined : window.location;

const outsideServices = () => {
  const named = document.querySelector<HTMLMetaElement>('meta[name="outside-services"]')?.content;
  return named ?? `${page?.protocol}//${page?.hostname}:${Number(page?.port || 80) + 2}`;
};

/** In a browser the platform is where the page came from. */
export const localServer = page?.origin
  ? { platform: page.origin, outside: outsideServices() }
  : { platform: 'http://localhost:4000', outside: 'http://localhost:4002' };
