import { Image } from 'react-native';

import type { LoadedPictureProps } from './loadedPictureProps';

/** A picture from an address or a bundled file. */
export const LoadedPicture = ({ onLoad, ...picture }: LoadedPictureProps) => (
  <Image
    {...picture}
    onLoad={({ nativeEvent }) => {
      // Of a picture that lies in memory the browser does not tell the element.
      const { target } = nativeEvent as unknown as { target: HTMLImageElement | null };
      onLoad?.(target?.naturalWidth ? { width: target.naturalWidth, height: target.naturalHeight } : undefined);
    }}
  />
);
