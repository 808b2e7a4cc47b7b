import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { getFormattedDate, type Day } from '@/utils/dates';

import type { Bounds } from './calendar';
import { CustomTextInput } from './CustomTextInput';
import { DateTimePicker } from './DateTimePicker';
import type { FieldName } from './faults';
import { FaultBelow } from './FieldFault';
import { passes, type Fault } from './messages';
import { Touchable } from './Touchable';

interface Props extends Bounds {
  /** Under which a form finds the field for its faults. */
  name?: FieldName;
  header: string;
  placeHolder?: string;
  isPlain?: boolean;
  day: Day | undefined;
  /** How the form writes the day, if not as Jan 05, 2024. */
  value?: string;
  /** Where the picker opens as long as there is no day; today, if not there. */
  opensOn?: Day;
  onDateChange: (day: Day) => void;
  /** Says why there is no date to pick yet; a tap then tells it. */
  refusal?: Fault;
}

/** A field that takes no typing: a tap opens the date picker. */
export function DateField({
  name,
  header,
  placeHolder = '',
  isPlain,
  day,
  value = day ? getFormattedDate(day) : '',
  opensOn,
  refusal,
  ...picking
}: Props) {
  const [showPicker, setShowPicker] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    if (passes(refusal)) setShowPicker(true);
  };
  return (
    <View>
      <View aria-hidden>
        <CustomTextInput
          header={header}
          placeHolder={placeHolder}
          isPlain={isPlain}
          value={value}
          editable={false}
          tabIndex={-1}
        />
      </View>
      <FaultBelow of={name} />
      <Touchable aria-label={`${header} ${value || placeHolder}`} style={StyleSheet.absoluteFill} onPress={open} />
      <DateTimePicker
        {...picking}
        selectedDate={day ?? opensOn}
        showPicker={showPicker}
        close={() => setShowPicker(false)}
      />
    </View>
  );
}
