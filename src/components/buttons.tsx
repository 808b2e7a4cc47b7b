import { memo, useState } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type ImageStyle,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { buttonStyles } from './buttonStyles';
import { ActivityLoader } from './loaders';
import { Picture, type PictureSource } from './Picture';

interface Touch {
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** The button's name for screen readers, where its text does not say enough. */
  label?: string;
}

export interface CustomButtonProps extends Touch {
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  text?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  image?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  rightImage?: PictureSource;
  showSelection?: boolean;
  isSelected?: boolean;
  showUnderLine?: boolean;
  numberOfLines?: number;
  opacity?: number;
  isLoading?: boolean;
}

export const CustomButton = memo(function CustomButton({
  onPress,
  onLongPress,
  onPressIn,
  onPressOut,
  disabled = false,
  label,
  text = '',
  buttonStyle,
  textStyle,
  image,
  imageStyle,
  rightImage,
  showSelection = false,
  isSelected = false,
  showUnderLine = false,
  numberOfLines = 5,
  opacity = 0.9,
  isLoading = false,
}: CustomButtonProps) {
  const styles = buttonStyles();
  return (
    <Pressable
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      disabled={disabled}
      role={showSelection ? 'radio' : 'button'}
      aria-label={label}
      aria-checked={showSelection ? isSelected : undefined}
      aria-busy={isLoading}
      style={({ pressed }) => [styles.button, buttonStyle, pressed && { opacity }]}
    >
      {image && <Picture source={image} style={[styles.image, imageStyle]} />}
      {showSelection && (
        <View style={[styles.circle, isSelected && styles.selectedCircle]}>
          {isSelected && <View style={styles.dot} />}
        </View>
      )}
      <Text style={[styles.text, textStyle]} numberOfLines={numberOfLines}>
        {text}
      </Text>
      {rightImage && <Picture source={rightImage} style={[styles.image, imageStyle]} />}
      {showUnderLine && <View style={styles.underline} />}
      {isLoading && <ActivityLoader size="small" />}
    </Pressable>
  );
});

/** Gives way a little under the finger. */
export const CustomAnimatedButton = memo(function CustomAnimatedButton({ buttonStyle, ...button }: CustomButtonProps) {
  const styles = buttonStyles();
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () =>
    Animated.spring(scale, { toValue, useNativeDriver: false, isInteraction: false }).start();
  const { padding, paddingHorizontal, paddingVertical } = Array.isArray(buttonStyle)
    ? {}
    : (StyleSheet.flatten(buttonStyle) ?? {});
  const paddings = {
    padding,
    paddingHorizontal: paddingHorizontal || 20,
    paddingVertical: paddingVertical || 10,
  };
  return (
    <Animated.View
      style={[
        styles.frame,
        buttonStyle,
        { padding: 0, paddingHorizontal: 0, paddingVertical: 0, transform: [{ scale }] },
      ]}
    >
      <CustomButton
        {...button}
        buttonStyle={[styles.inFrame, paddings]}
        onPressIn={springTo(0.95)}
        onPressOut={springTo(1)}
      />
    </Animated.View>
  );
});

export const CustomRadioButton = memo(function CustomRadioButton({
  buttonStyle,
  textStyle,
  ...button
}: CustomButtonProps) {
  const styles = buttonStyles();
  return (
    <CustomButton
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
  otherProps?: PressableProps;
  isLoading?: boolean;
}

/** A picture to tap; `label` says what it does. */
export function CustomImageButton({
  onPress,
  onLongPress,
  disabled = false,
  label,
  containerStyle,
  image,
  imageStyle,
  otherProps,
  isLoading = false,
}: CustomImageButtonProps) {
  const styles = buttonStyles();
  return (
    <Pressable
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      disabled={disabled}
      role="button"
      aria-label={label}
      hitSlop={8}
      style={({ pressed }) => [styles.imageButton, containerStyle, pressed && { opacity: 0.9 }]}
      {...otherProps}
    >
      <Picture source={image} style={[styles.onlyImage, imageStyle]} />
      {isLoading && <ActivityLoader size="small" />}
    </Pressable>
  );
}

type TopImageProps = Omit<
  CustomButtonProps,
  'rightImage' | 'showSelection' | 'showUnderLine' | 'numberOfLines' | 'opacity' | 'isLoading'
>;

export function CustomButtonWithTopImage({
  onPress,
  onLongPress,
  onPressIn,
  onPressOut,
  disabled = false,
  label,
  isSelected = false,
  text = '',
  buttonStyle,
  textStyle,
  image,
  imageStyle,
}: TopImageProps) {
  const styles = buttonStyles();
  return (
    <Pressable
      onPress={() => onPress?.()}
      onLongPress={onLongPress && (() => onLongPress())}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      disabled={disabled}
      role="button"
      aria-label={label}
      aria-selected={isSelected}
      style={({ pressed }) => [
        styles.button,
        styles.column,
        buttonStyle,
        isSelected ? styles.selected : styles.deselected,
        pressed && { opacity: 0.9 },
      ]}
    >
      {image && <Picture source={image} style={[styles.image, imageStyle]} />}
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </Pressable>
  );
}
