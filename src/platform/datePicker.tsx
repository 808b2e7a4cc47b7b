import Picker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ComponentType } from 'react';
import { Platform, StyleSheet } from 'react-native';

interface Picking {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onPick: (date: Date) => void;
}

/** iOS has wheels that stand in a view and report every turn. */
export const DateWheels: ComponentType<Picking> | undefined =
  Platform.OS === 'ios'
    ? ({ onPick, ...others }) => (
        <Picker
          {...others}
          mode="date"
          display="spinner"
          themeVariant="light"
          style={styles.wheels}
          onValueChange={(_, date) => onPick(date)}
        />
      )
    : undefined;

/** Android has a dialog that reports once. Hands back what takes the dialog away. */
export const openDateDialog: ((picking: Picking & { onDismiss: () => void }) => () => void) | undefined =
  Platform.OS === 'android'
    ? ({ onPick, ...others }) => {
        DateTimePickerAndroid.open({ ...others, mode: 'date', onValueChange: (_, date) => onPick(date) });
        return () => void DateTimePickerAndroid.dismiss('date');
      }
    : undefined;

const styles = StyleSheet.create({ wheels: { width: '100%', backgroundColor: '#FFF' } });
