import { useEffect, useEffectEvent, useState } from 'react';
import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';

import type { LoadedPictureProps } from './loadedPictureProps';

type DrawingProps = Omit<LoadedPictureProps, 'source' | 'style'> & { address: string };

/** It would fetch the file anew with every new listener, and so for ever: it gets two that stay. */
function LoadedDrawing({ address, resizeMode, tintColor, onLoad, onError }: DrawingProps) {
  const [outcome, setOutcome] = useState<'loaded' | Error>();
  const [listeners] = useState(() => ({ onLoad: () => setOutcome('loaded'), onError: setOutcome }));
  const tell = useEffectEvent(() => (outcome === 'loaded' ? onLoad?.() : onError?.()));
  useEffect(() => {
    if (outcome) tell();
  }, [outcome]);
  return (
    <SvgUri
      uri={address}
      width="100%"
      height="100%"
      color={tintColor}
      preserveAspectRatio={resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
      {...listeners}
    />
  );
}

/** A picture from an address or a bundled file. A phone's image view cannot draw `.svg` files. */
export function LoadedPicture({ source, style, onLoad, ...others }: LoadedPictureProps) {
  const address = typeof source === 'object' ? source.uri : '';
  if (/\.svg($|[?#])/i.test(address)) return <LoadedDrawing address={address} onLoad={onLoad} {...others} />;
  return <Image source={source} style={style} onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)} {...others} />;
}
