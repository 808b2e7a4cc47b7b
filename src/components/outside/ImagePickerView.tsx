/*
 * Shows a paper's picture as a tile and lets the investor replace or remove it. The picture
 * belongs to the parent; the tile itself remembers only whether its chooser is open. A tap on the
 * frame opens or closes the chooser, and a choice there calls the parent back and closes it. What
 * has been taken appears once the parent passes a new `image`.
 */
import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import Trash from 'lucide-react-native/icons/trash-2';
import Close from 'lucide-react-native/icons/x';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { corner, layout, shadow, space } from '@/theme/layout';

import { CustomButton, CustomButtonWithTopImage, CustomImageButton } from '../buttons';
import { Picture, type PictureSource } from '../Picture';
import { Touchable } from '../Touchable';

/**
 * Only the label is required. A choice without its callback just closes the chooser.
 */
interface Props {
  /** What the picture shows, for screen readers: "PAN card". */
  label: string;
  /** The address of the present picture. */
  image?: string;
  /** Stands there until there is one. */
  defaultImage?: PictureSource;
  /**
   * Applied last, so it wins over the frame's own look and the dashed border of an empty tile.
   */
  imageStyles?: StyleProp<ViewStyle>;
  openCamera?: () => void;
  openGallery?: () => void;
  /**
   * The button is only dimmed while there is no image, so this can also be called then.
   */
  removeAction?: () => void;
  /** The picture's file is gone. */
  onError?: () => void;
  /**
   * Called as a plain function at each render and drawn between the frame and the Remove button.
   * It is not mounted as a component, so hooks inside it would count as the tile's own.
   */
  additionalComponent?: () => ReactNode;
}

/** The picture of a paper; a tap asks where to take it from. */
export function ImagePickerView({
  label,
  image,
  defaultImage,
  imageStyles,
  openCamera,
  openGallery,
  removeAction,
  onError,
  additionalComponent,
}: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  // The first call only binds the origin and returns the press handler, so using it in the markup
  // opens nothing while rendering.
  const chooseFrom = (open?: () => void) => () => {
    // A returned promise is not awaited: the chooser closes at once, even if the investor later
    // turns back from the camera.
    open?.();
    setIsChoosing(false);
  };
  // Measured against white because the chooser's ground is white. The camera mark lies on the
  // primary colour itself and takes `textOn` instead.
  const ink = inkOn(colors.white, colors.appPrimaryColor);
  // `image` alone decides the spoken label, the border, the source and the dimming. `defaultImage`
  // stands in only for a missing address; when the file behind an address is gone, `onError` tells
  // the parent. The chooser comes last so that it lies above the picture.
  return (
    <View style={styles.tile}>
      <Touchable
        aria-label={image ? `${label}, change the picture` : `${label}, add a picture`}
        aria-expanded={isChoosing}
        onPress={() => setIsChoosing(!isChoosing)}
        style={[styles.frame, !image && styles.empty, imageStyles]}
      >
        <Picture source={image ? { uri: image } : defaultImage} style={styles.picture} onError={onError} />
        <View style={[styles.mark, { backgroundColor: colors.appPrimaryColor }]}>
          <Picture source={Camera} tintColor={textOn(colors.appPrimaryColor)} style={styles.camera} />
        </View>
      </Touchable>
      {additionalComponent?.()}
      <CustomButton
        look="link"
        image={Trash}
        imageStyle={styles.bin}
        text="Remove"
        buttonStyle={!image && styles.resting}
        onPress={removeAction}
      />
      {isChoosing && (
        <View style={styles.chooser}>
          <CustomButtonWithTopImage
            text={'Take photo\nFrom Camera'}
            image={Camera}
            imageStyle={{ tintColor: ink }}
            buttonStyle={styles.origin}
            onPress={chooseFrom(openCamera)}
          />
          <CustomButtonWithTopImage
            text={'Upload from\nGallery'}
            image={Images}
            imageStyle={{ tintColor: ink }}
            buttonStyle={styles.origin}
            onPress={chooseFrom(openGallery)}
          />
          <CustomImageButton
            label="Close"
            image={Close}
            imageStyle={styles.cross}
            containerStyle={styles.close}
            onPress={() => setIsChoosing(false)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The frame's height is worked out once, when the styles are created: a window 360 wide gives 180.
 * The chooser's top padding of 44 leaves room for its Close button, which is 44 high. A radius of
 * 22 makes the camera mark, 44 wide, a circle.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.s, marginVertical: space.m },
  frame: {
    alignSelf: 'stretch',
    height: 0.5 * layout.window.width,
    padding: space.m,
    borderWidth: 1,
    borderRadius: corner.card,
    borderColor: ground.line,
    backgroundColor: ground.page,
  },
  empty: { borderStyle: 'dashed', borderColor: colors.actualGrey },
  picture: { flex: 1 },
  mark: {
    position: 'absolute',
    right: space.m,
    bottom: space.m,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  camera: { width: 22, height: 22 },
  resting: { opacity: 0.4 },
  bin: { width: 18, height: 18, tintColor: colors.greyText },
  chooser: {
    ...shadow.sheet,
    position: 'absolute',
    top: 25,
    left: space.s,
    right: space.s,
    flexDirection: 'row',
    gap: space.s,
    padding: space.l,
    paddingTop: 44,
    borderWidth: 1,
    borderRadius: corner.card,
    borderColor: ground.line,
    backgroundColor: colors.white,
  },
  origin: { flex: 1, paddingHorizontal: space.s, borderWidth: 1, borderColor: ground.line },
  close: { position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  cross: { width: 20, height: 20 },
});
