import { memo, useState, type FC } from 'react';
import {
  ActivityIndicator,
  Text,
  TextInput,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import type { SvgProps } from 'react-native-svg';

import Hide from '@/assets/images/login/hide.svg';
import Show from '@/assets/images/login/show.svg';
import { isIOS } from '@/config/build';
import { colors } from '@/theme/colors';

import { CustomDropDown } from './CustomDropDown';
import { textInputStyles } from './textInputStyles';

export interface CustomTextInputProps extends Pick<
  TextInputProps,
  | 'autoComplete'
  | 'textContentType'
  | 'keyboardType'
  | 'autoCorrect'
  | 'multiline'
  | 'maxLength'
  | 'editable'
  | 'secureTextEntry'
  | 'returnKeyType'
  | 'onSubmitEditing'
> {
  showHeader?: boolean;
  header?: string;
  headingStyle?: StyleProp<TextStyle>;
  requiredField?: boolean;
  placeHolder?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  capitalize?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  textInputRef?: (field: TextInput | null) => void;
  showDropDown?: boolean;
  dropDownTitle?: string;
  dropDownPlaceHolder?: string;
  dropDownText?: string;
  dropDownList?: readonly (string | number)[];
  onSelectOption?: (entry: string | number, position: number) => void;
  showLeftView?: boolean;
  leftImage?: FC<SvgProps>;
  leftImageStyles?: StyleProp<ImageStyle>;
  showRightView?: boolean;
  rightImage?: FC<SvgProps>;
  rightImageStyle?: StyleProp<ImageStyle>;
  /** What the button at the field's end does, for those who cannot see its picture. */
  rightLabel?: string;
  rightAction?: () => void;
  isLoading?: boolean;
  showBottomText?: boolean;
  bottomText?: string;
}

function Field({
  showHeader = true,
  header = '',
  headingStyle,
  requiredField = false,
  placeHolder = '',
  value = '',
  onChangeText,
  onFocus,
  onBlur,
  secureTextEntry = false,
  keyboardType = 'default',
  capitalize = false,
  autoCorrect = false,
  inputStyle,
  textInputRef,
  showDropDown = false,
  dropDownTitle = '',
  dropDownPlaceHolder = '',
  dropDownText = '',
  dropDownList = [],
  onSelectOption,
  showLeftView = false,
  leftImage: LeftImage,
  showRightView = false,
  rightImage: RightImage,
  rightLabel,
  rightAction,
  isLoading = false,
  showBottomText = false,
  bottomText = '',
  ...others
}: CustomTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const styles = textInputStyles(isFocused);
  const Eye = isHidden ? Show : Hide;
  const letters = keyboardType === 'email-address' ? 'none' : 'sentences';

  return (
    <View style={styles.block}>
      <View style={styles.field}>
        {showHeader && (
          <View style={styles.headerRow}>
            <Text style={[styles.header, headingStyle]}>{header}</Text>
            {requiredField && <Text style={styles.star}>*</Text>}
          </View>
        )}
        <View style={styles.row}>
          {showDropDown && (
            <View style={styles.dropDown}>
              <CustomDropDown
                title={dropDownTitle}
                placeholderText={dropDownPlaceHolder}
                selectorText={dropDownText}
                listData={dropDownList}
                onSelectOption={onSelectOption}
                inputViewStyles={styles.dropDownField}
                textStyles={styles.dropDownText}
              />
            </View>
          )}
          {showLeftView && LeftImage && (
            <LeftImage {...styles.leftImage} color={isFocused ? colors.appPrimaryColor : undefined} />
          )}
          <TextInput
            {...others}
            ref={textInputRef}
            aria-label={header || placeHolder}
            style={[styles.input, inputStyle]}
            value={value}
            placeholder={placeHolder}
            placeholderTextColor={colors.placeHolderColor}
            selectionColor={isIOS ? colors.black : colors.lightgrey}
            keyboardType={keyboardType}
            secureTextEntry={isHidden}
            autoCapitalize={capitalize ? 'characters' : letters}
            autoCorrect={autoCorrect}
            onChangeText={onChangeText}
            onFocus={() => {
              onFocus?.();
              setIsFocused(true);
            }}
            onBlur={() => {
              onBlur?.();
              setIsFocused(false);
            }}
          />
          {secureTextEntry && (
            <TouchableOpacity
              style={styles.button}
              role="button"
              aria-label={isHidden ? 'Show text' : 'Hide text'}
              onPress={() => setIsHidden(!isHidden)}
            >
              <Eye {...styles.eye} />
            </TouchableOpacity>
          )}
          {showRightView && isLoading && (
            <View style={styles.button}>
              <ActivityIndicator size="small" color={colors.black} />
            </View>
          )}
          {showRightView && !isLoading && (
            <TouchableOpacity
              style={styles.button}
              hitSlop={20}
              role="button"
              aria-label={rightLabel}
              onPress={() => rightAction?.()}
            >
              {RightImage && <RightImage {...styles.rightImage} />}
            </TouchableOpacity>
          )}
        </View>
      </View>
      {showBottomText && <Text style={styles.bottomText}>{bottomText}</Text>}
    </View>
  );
}

/** A labelled, underlined text field. The caller holds its content. */
export const CustomTextInput = memo(Field);
