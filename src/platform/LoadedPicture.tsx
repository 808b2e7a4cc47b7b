import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

interface Props extends Pick<ImageProps, 'style'> {
  source: { uri: string } | number;
  resizeMode: 'contain' | 'cover';
  tintColor?: string;
  onError?: () => void;
}

/** It would fetch the file anew with every new `onError`, so it gets one that stays. */
function LoadedDrawing({ address, resizeMode, tintColor, onError }: Omit<Props, 'source'> & { address: string }) {
  const [failure, setFailure] = useState<Error>();
  const tell = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (failure) tell();
  }, [failure]);
  return (
    <SvgUri
      uri={address}
      width="100%"
      height="100%"
      color={tintColor}
      preserveAspectRatio={resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
      onError={setFailure}
    />
  );
}

/** A picture from an address or a bundled file. A phone's image view cannot draw `.svg` files. */
export function LoadedPicture({ source, style, ...others }: Props) {
  const address = typeof source === 'object' ? source.uri : '';
  if (/\.svg($|[?#])/i.test(address)) return <LoadedDrawing address={address} {...others} />;
  return <Image source={source} style={style} {...others} />;
}
