import { memo, useState } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ImageStyle,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useButtonStyles } from './buttonStyles';
import { ActivityLoader } from './loaders';
import { hasNativeDriver } from './motion';
import { Picture, type PictureSource } from './Picture';
import { Touchable } from './Touchable';
import { Text } from './Text';

interface Touch {
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** The button's name for screen readers, where its text does not say enough. */
  label?: string;
}

export type ButtonLook = 'primary' | 'quiet' | 'danger' | 'link';

export interface CustomButtonProps extends Touch {
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  text?: string;
  /** One primary button says what the page is for; quiet ones stand beside it. */
  look?: ButtonLook;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  image?: PictureSource;
  /** For both pictures. */
  imageStyle?: StyleProp<ImageStyle>;
  rightImage?: PictureSource;
  showSelection?: boolean;
  isSelected?: boolean;
  showUnderLine?: boolean;
  numberOfLines?: number;
  opacity?: number;
  isLoading?: boolean;
  /** "tab" for one of a strip, of which the chosen one is underlined. */
  role?: 'button' | 'radio' | 'tab';
}

const SelectionCircle = ({ isSelected }: { isSelected: boolean }) => {
  const styles = useButtonStyles();
  return (
    <View style={[styles.circle, isSelected && styles.selectedCircle]}>
      {isSelected && <View style={styles.dot} />}
    </View>
  );
};

export const CustomButton = memo(function CustomButton({
  text = '',
  label,
  look = 'primary',
  buttonStyle,
  textStyle,
  image,
  imageStyle,
  rightImage,
  showSelection = false,
  isSelected = false,
  showUnderLine = false,
  numberOfLines = 5,
  isLoading = false,
  role = showSelection ? 'radio' : 'button',
  ...touch
}: CustomButtonProps) {
  const styles = useButtonStyles();
  return (
    <Touchable
      {...touch}
      role={role}
      aria-label={label}
      aria-checked={role === 'radio' ? isSelected : undefined}
      aria-selected={role === 'tab' ? isSelected || showUnderLine : undefined}
      aria-busy={isLoading || undefined}
      style={[styles.button, styles[look], touch.disabled && styles.disabled, buttonStyle]}
    >
      {image && <Picture source={image} style={[styles.image, imageStyle]} />}
      {showSelection && <SelectionCircle isSelected={isSelected} />}
      <Text
        style={[styles.text, styles[`${look}Text`], textStyle, isLoading && styles.behindSpinner]}
        numberOfLines={numberOfLines}
      >
        {text}
      </Text>
      {rightImage && <Picture source={rightImage} style={[styles.image, imageStyle]} />}
      {showUnderLine && <View style={styles.underline} />}
      {isLoading && <ActivityLoader size="small" />}
    </Touchable>
  );
});

/** The frame has the look and moves; the button in it keeps the room around the text. */
function paddingsOf(buttonStyle: StyleProp<ViewStyle>) {
  const own = Array.isArray(buttonStyle) ? undefined : StyleSheet.flatten(buttonStyle);
  return {
    padding: own?.padding,
    paddingHorizontal: own?.paddingHorizontal || 20,
    paddingVertical: own?.paddingVertical || 10,
  };
}

/** Gives way a little under the finger. */
export const CustomAnimatedButton = memo(function CustomAnimatedButton({ buttonStyle, ...button }: CustomButtonProps) {
  const styles = useButtonStyles();
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () =>
    Animated.spring(scale, { toValue, useNativeDriver: hasNativeDriver, isInteraction: false }).start();
  return (
    <Animated.View style={[styles.frame, buttonStyle, styles.noPadding, { transform: [{ scale }] }]}>
      <CustomButton
        {...button}
        buttonStyle={[styles.inFrame, paddingsOf(buttonStyle)]}
        onPressIn={springTo(0.95)}
        onPressOut={springTo(1)}
      />
    </Animated.View>
  );
});

/** A card to choose; with `showSelection` it has the circle too. */
export const CustomRadioButton = memo(function CustomRadioButton({
  buttonStyle,
  textStyle,
  ...button
}: CustomButtonProps) {
  const styles = useButtonStyles();
  return (
    <CustomButton
      role="radio"
      {...button}
      buttonStyle={[styles.radio, button.isSelected ? styles.selected : styles.deselected, buttonStyle]}
      textStyle={[styles.radioText, textStyle]}
    />
  );
});

interface CustomImageButtonProps extends Touch {
  containerStyle?: StyleProp<ViewStyle>;
  image?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  otherProps?: Omit<PressableProps, 'onPress' | 'onLongPress' | 'style' | 'children'>;
  isLoading?: boolean;
}

/** A picture to tap; `label` says what it does. */
export function CustomImageButton({
  label,
  containerStyle,
  image,
  imageStyle,
  otherProps,
  isLoading = false,
  ...touch
}: CustomImageButtonProps) {
  const styles = useButtonStyles();
  return (
    <Touchable
      {...touch}
      aria-label={label}
      aria-busy={isLoading || undefined}
      style={[styles.imageButton, containerStyle]}
      {...otherProps}
    >
      <Picture source={image} style={[styles.onlyImage, imageStyle]} />
      {isLoading && <ActivityLoader size="small" />}
    </Touchable>
  );
}

type TopImageProps = Touch &
  Pick<
    CustomButtonProps,
    'onPressIn' | 'onPressOut' | 'isSelected' | 'text' | 'buttonStyle' | 'textStyle' | 'image' | 'imageStyle'
  >;

export function CustomButtonWithTopImage({
  text = '',
  label,
  isSelected,
  buttonStyle,
  textStyle,
  image,
  imageStyle,
  ...touch
}: TopImageProps) {
  const styles = useButtonStyles();
  return (
    <Touchable
      {...touch}
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-label={label}
      aria-checked={isSelected}
      style={[styles.button, styles.column, buttonStyle, isSelected ? styles.selected : styles.deselected]}
    >
      {image && <Picture source={image} style={[styles.image, styles.topImage, imageStyle]} />}
      <Text style={[styles.text, styles.topImageText, textStyle]}>{text}</Text>
    </Touchable>
  );
}
