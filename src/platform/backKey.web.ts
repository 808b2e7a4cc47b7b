import { useEffect, useRef } from 'react';

type Handler = () => boolean;

const handlers: Handler[] = [];
let navigatorBack: Handler = () => false;

export const hangInNavigatorBack = (goBack: Handler) => {
  navigatorBack = goBack;
};

export const pressBackKey = () => [...handlers].reverse().some((handler) => handler()) || navigatorBack();

/** Answers the back key while active; the handler registered last is asked first. True means: go no further. */
export function useBackKey(handler: Handler, isActive = true) {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    if (!isActive) return undefined;
    const mine = () => latest.current();
    handlers.push(mine);
    return () => void handlers.splice(handlers.indexOf(mine), 1);
  }, [isActive]);
}
