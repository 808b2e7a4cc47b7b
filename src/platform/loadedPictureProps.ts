import type { ImageProps } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

export interface LoadedPictureProps extends Pick<ImageProps, 'style'> {
  source: { uri: string } | number;
  resizeMode: 'contain' | 'cover';
  tintColor?: string;
  /** Hears the picture's own size, where it has one. */
  onLoad?: (size?: PictureSize) => void;
  onError?: () => void;
}
