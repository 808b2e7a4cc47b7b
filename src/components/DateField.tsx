import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CustomTextInput } from './CustomTextInput';
import { DateTimePicker } from './DateTimePicker';
import { FaultBelow } from './FieldFault';
import { passes, type Fault } from './messages';
import { Touchable } from './Touchable';

interface Props {
  /** Under which a form finds the field for its faults. */
  name?: string;
  header: string;
  placeHolder?: string;
  /** The date as the form writes it, or an empty text. */
  value: string;
  /** Where the picker opens. */
  selectedDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onDateChange: (date: Date) => void;
  /** Says why there is no date to pick yet; a tap then tells it. */
  refusal?: Fault;
}

/** A field that takes no typing: a tap opens the date picker. */
export function DateField({ header, name = header, placeHolder = '', value, onDateChange, refusal, ...dates }: Props) {
  const [showPicker, setShowPicker] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    if (passes(refusal)) setShowPicker(true);
  };
  return (
    <View>
      <View aria-hidden>
        <CustomTextInput
          name=""
          header={header}
          placeHolder={placeHolder}
          value={value}
          editable={false}
          tabIndex={-1}
        />
      </View>
      <FaultBelow of={name} />
      <Touchable aria-label={`${header} ${value || placeHolder}`} style={StyleSheet.absoluteFill} onPress={open} />
      <DateTimePicker
        {...dates}
        showPicker={showPicker}
        onDateChange={onDateChange}
        close={() => setShowPicker(false)}
      />
    </View>
  );
}
