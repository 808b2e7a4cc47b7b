import { memo } from 'react';
import { View } from 'react-native';

import { CustomDropDown } from './CustomDropDown';
import { TextField, type TextFieldProps } from './TextField';
import { useTextInputStyles } from './textInputStyles';

export interface CustomTextInputProps extends Omit<TextFieldProps, 'start'> {
  /** A title or a country code to choose in front of the text. */
  showDropDown?: boolean;
  dropDownTitle?: string;
  dropDownPlaceHolder?: string;
  dropDownText?: string;
  dropDownList?: readonly (string | number)[];
  onSelectOption?: (entry: string | number, position: number) => void;
}

/** A labelled, underlined text field. The caller holds its content. */
export const CustomTextInput = memo(function CustomTextInput({
  showDropDown = false,
  dropDownTitle,
  dropDownPlaceHolder,
  dropDownText,
  dropDownList = [],
  onSelectOption,
  ...field
}: CustomTextInputProps) {
  const styles = useTextInputStyles();
  const dropDown = showDropDown && (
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
  );
  return <TextField {...field} start={dropDown} />;
});
