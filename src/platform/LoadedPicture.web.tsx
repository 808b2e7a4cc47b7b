import { Image } from 'react-native';

import type { LoadedPictureProps } from './loadedPictureProps';

/** A picture from an address or a bundled file. */
export const LoadedPicture = ({ onLoad, ...picture }: LoadedPictureProps) => (
  <Image
    {...picture}
    onLoad={({ nativeEvent }) => {
      const { naturalWidth, naturalHeight } = (nativeEvent as unknown as { target: HTMLImageElement }).target;
      onLoad?.(naturalWidth ? { width: naturalWidth, height: naturalHeight } : undefined);
    }}
  />
);
