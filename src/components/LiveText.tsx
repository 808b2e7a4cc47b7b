import { useEffect, useRef } from 'react';

import { platformOS } from '@/platform/device';
import { readOut } from '@/platform/readOut';

import { Text, type TextProps } from './Text';

/** A text that is read out when it changes. A browser does so by itself. */
export function LiveText({ children, ...text }: TextProps & { children: string }) {
  const last = useRef(children);
  useEffect(() => {
    if (platformOS !== 'web' && children !== last.current) readOut(children);
    last.current = children;
  }, [children]);
  return (
    <Text aria-live="polite" {...text}>
      {children}
    </Text>
  );
}
