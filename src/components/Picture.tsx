import type { ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { LoadedPicture } from '@/platform/LoadedPicture';
import type { PictureSize } from '@/platform/loadedPictureProps';

import { useTries } from './useTries';

/** A drawing (an `.svg` file or a lucide icon), an address, or the number of a bundled file. */
export type PictureSource = ComponentType<SvgProps> | { uri: string } | number;

interface Props {
  source?: PictureSource;
  style?: StyleProp<ImageStyle>;
  /** Colours a drawing's `currentColor`, or a whole bitmap. */
  tintColor?: string;
  resizeMode?: 'contain' | 'cover';
  /** What the picture tells; without it screen readers pass over the picture. */
  label?: string;
  /** The picture is there; a fetched one tells its own size. */
  onLoad?: (size?: PictureSize) => void;
  /** The picture could not be fetched. It is tried again. */
  onError?: () => void;
}

export function Picture({ source, style, tintColor, resizeMode = 'contain', label, onLoad, onError }: Props) {
  const [tries, tryAgain] = useTries();
  const { tintColor: styledTint, ...frame } = StyleSheet.flatten(style) ?? {};
  const tint = tintColor ?? (styledTint as string | undefined);
  const Drawing =
    typeof source === 'function' || (source && typeof source === 'object' && !('uri' in source))
      ? (source as ComponentType<SvgProps>)
      : undefined;
  return (
    <View
      style={[styles.frame, frame as ViewStyle]}
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    >
      {Drawing ? (
        <Drawing
          width="100%"
          height="100%"
          color={tint}
          preserveAspectRatio={resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        />
      ) : (
        source !== undefined && (
          <LoadedPicture
            key={tries}
            source={source as { uri: string } | number}
            style={styles.bitmap}
            resizeMode={resizeMode}
            tintColor={tint}
            onLoad={onLoad}
            onError={() => {
              tryAgain();
              onError?.();
            }}
          />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  bitmap: { width: '100%', height: '100%' },
});
