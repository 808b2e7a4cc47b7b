import { useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  TextInput,
  View,
  type ImageStyle,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import hide from '@/assets/images/login/hide.svg';
import show from '@/assets/images/login/show.svg';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { codeIn, inPlainDigits, mobileNumberIn } from '@/utils/typed';

import type { FieldName } from './faults';
import { FieldFault } from './FieldFault';
import { FieldLabel } from './FieldLabel';
import { Picture, type PictureSource } from './Picture';
import { Text } from './Text';
import { inputColors, useTextInputStyles } from './textInputStyles';
import { Touchable } from './Touchable';

interface EndProps {
  showRightView?: boolean;
  rightImage?: PictureSource;
  rightImageStyle?: StyleProp<ImageStyle>;
  /** What the button at the end of the field does, for screen readers. */
  rightLabel?: string;
  rightAction?: () => void;
  isLoading?: boolean;
}

type OwnProps = EndProps & {
  /** Under which a form finds the field for its faults. */
  name?: FieldName;
  showHeader?: boolean;
  header?: string;
  headingStyle?: StyleProp<TextStyle>;
  requiredField?: boolean;
  placeHolder?: string;
  /** A card bounds it, and no line of its own. */
  isPlain?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** For a code such as a PAN. */
  capitalize?: boolean;
  /** What is kept of what was typed or pasted. */
  clean?: (text: string) => string;
  /** For a password that was not typed here: nobody may make it readable. */
  staysHidden?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  /** How the text reads once the field is left. It is drawn over the field, which holds what was typed. */
  reading?: string;
  textInputRef?: (field: TextInput | null) => void;
  /** Stands before everything else in the field's row. */
  start?: ReactNode;
  showLeftView?: boolean;
  leftImage?: PictureSource;
  leftImageStyles?: StyleProp<ImageStyle>;
  showBottomText?: boolean;
  bottomText?: string;
};

/** Whatever else the platform's text field takes goes through to it. */
export type TextFieldProps = OwnProps & Omit<TextInputProps, keyof OwnProps | 'style' | 'placeholder'>;

type Styles = ReturnType<typeof useTextInputStyles>;

function End({
  styles,
  isLoading,
  rightLabel,
  rightAction,
  rightImage,
  rightImageStyle,
}: EndProps & { styles: Styles }) {
  if (isLoading) {
    return (
      <View style={styles.button}>
        <ActivityIndicator size="small" color={colors.black} accessibilityLabel="Loading" />
      </View>
    );
  }
  return (
    <Touchable style={styles.button} hitSlop={20} aria-label={rightLabel} onPress={rightAction}>
      <Picture source={rightImage} style={[styles.rightImage, rightImageStyle]} />
    </Touchable>
  );
}

function capitalsOf(capitalize: boolean, keyboardType: TextInputProps['keyboardType']) {
  if (capitalize) return 'characters';
  return keyboardType === 'email-address' ? 'none' : 'sentences';
}

const asTyped = (text: string) => text;

/** What was typed, as a field for numbers hands it on. */
const readers: Partial<Record<KeyboardTypeOptions, (text: string) => string>> = {
  'decimal-pad': inPlainDigits,
  'number-pad': codeIn,
  'phone-pad': (text) => mobileNumberIn(codeIn(text)),
};

/** A labelled, underlined text field. The caller holds its content. */
export function TextField({
  showHeader = true,
  header = '',
  name,
  headingStyle,
  requiredField = false,
  placeHolder = '',
  isPlain = false,
  value = '',
  onChangeText,
  onFocus,
  onBlur,
  secureTextEntry = false,
  staysHidden = false,
  keyboardType = 'default',
  capitalize = false,
  clean = asTyped,
  maxLength,
  autoCapitalize = secureTextEntry ? 'none' : capitalsOf(capitalize, keyboardType),
  placeholderTextColor = ground.label,
  autoCorrect = false,
  inputStyle,
  reading = value,
  textInputRef,
  start,
  showLeftView = false,
  leftImage,
  leftImageStyles,
  showRightView = false,
  rightImage,
  rightImageStyle,
  rightLabel,
  rightAction,
  isLoading = false,
  showBottomText = false,
  bottomText = '',
  ...others
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const styles = useTextInputStyles();
  const isRead = !isFocused && reading !== value;
  const read = capitalize ? codeIn : (readers[keyboardType] ?? asTyped);

  return (
    <View style={[styles.block, isPlain && styles.plainBlock]}>
      <View style={[styles.field, isFocused && styles.focusedField, isPlain && styles.plain]}>
        {showHeader && (
          <FieldLabel
            text={header}
            isRequired={requiredField}
            style={[isFocused && styles.focusedHeader, headingStyle]}
          />
        )}
        <View style={styles.row}>
          {start}
          {showLeftView && (
            <Picture
              source={leftImage}
              style={[styles.leftImage, leftImageStyles]}
              tintColor={isFocused ? styles.focusedHeader.color : undefined}
            />
          )}
          <TextInput
            aria-label={header || placeHolder}
            // As all other text of the app: larger letters would be cut off in the field's row.
            allowFontScaling={false}
            {...others}
            ref={textInputRef}
            style={[styles.input, isPlain && styles.plainInput, inputStyle, isRead && styles.unseen]}
            value={value}
            placeholder={placeHolder}
            placeholderTextColor={placeholderTextColor}
            {...inputColors}
            keyboardType={keyboardType}
            secureTextEntry={isHidden || staysHidden}
            autoCapitalize={autoCapitalize}
            autoCorrect={autoCorrect}
            // The field itself would cut a text off before its blanks have gone.
            onChangeText={(text) => onChangeText?.(clean(read(text)).slice(0, maxLength))}
            onFocus={() => {
              onFocus?.();
              setIsFocused(true);
            }}
            onBlur={() => {
              onBlur?.();
              setIsFocused(false);
            }}
          />
          {isRead && (
            <Text style={[styles.input, inputStyle, styles.reading]} numberOfLines={1} aria-hidden>
              {reading}
            </Text>
          )}
          {secureTextEntry && !staysHidden && (
            <Touchable
              style={styles.button}
              aria-label={isHidden ? 'Show what is typed' : 'Hide what is typed'}
              onPress={() => setIsHidden(!isHidden)}
            >
              <Picture source={isHidden ? show : hide} style={styles.eye} />
            </Touchable>
          )}
          {showRightView && <End {...{ styles, isLoading, rightLabel, rightAction, rightImage, rightImageStyle }} />}
        </View>
      </View>
      {/* What is not known yet has its place already. */}
      {showBottomText && <Text style={styles.bottomText}>{bottomText || ' '}</Text>}
      <FieldFault of={name} />
    </View>
  );
}
