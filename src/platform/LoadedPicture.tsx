import { Image, type ImageProps } from 'react-native';
import { SvgUri } from 'react-native-svg';

interface Props extends Pick<ImageProps, 'style'> {
  source: { uri: string } | number;
  resizeMode: 'contain' | 'cover';
  tintColor?: string;
  onError?: () => void;
}

const leaveEmpty = () => {};

/** A picture from an address or a bundled file. A phone's image view cannot draw `.svg` files. */
export function LoadedPicture({ source, style, resizeMode, tintColor, onError = leaveEmpty }: Props) {
  const address = typeof source === 'object' ? source.uri : '';
  if (!/\.svg($|[?#])/i.test(address)) return <Image {...{ source, style, resizeMode, tintColor, onError }} />;
  return (
    <SvgUri
      uri={address}
      width="100%"
      height="100%"
      color={tintColor}
      preserveAspectRatio={resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
      onError={onError}
    />
  );
}
