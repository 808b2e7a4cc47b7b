import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { ModalFrame } from '@/components/ModalFrame';
import { layout, space } from '@/theme/layout';
import { getFormattedDateForKYC, today } from '@/utils/dates';

import { viewTypes, type LogChoice } from './logs';

interface Props {
  isOpen: boolean;
  choice: LogChoice;
  change: (changes: Partial<LogChoice>) => void;
  view: () => void;
  close: (leaves: boolean) => void;
}

/** For which days the log is shown, and how. */
export const DateSelection = ({ isOpen, choice, change, view, close }: Props) => (
  <ModalFrame visible={isOpen} onClose={() => close(false)} label="Transaction Logs" style={styles.frame}>
    <FormCard>
      <DateField
        header="From Date"
        placeHolder="DD/MM/YYYY"
        day={choice.from}
        value={getFormattedDateForKYC(choice.from)}
        maximumDate={choice.to}
        onDateChange={(from) => change({ from })}
      />
      <DateField
        header="To Date"
        placeHolder="DD/MM/YYYY"
        day={choice.to}
        value={getFormattedDateForKYC(choice.to)}
        minimumDate={choice.from}
        maximumDate={today()}
        onDateChange={(to) => change({ to })}
      />
      <FormChoice
        title="Show as"
        placeholderText="Show as"
        options={viewTypes}
        textOf={({ title }) => title}
        chosen={choice.view}
        onChoose={(chosen) => change({ view: chosen })}
      />
      <View style={styles.row}>
        <CustomButton text="View" buttonStyle={styles.half} onPress={view} />
        <CustomButton
          look="quiet"
          text="Close"
          buttonStyle={styles.half}
          onPress={() => close(choice.view.type === 'PDF')}
        />
      </View>
    </FormCard>
  </ModalFrame>
);

const styles = StyleSheet.create({
  frame: { width: layout.window.width - 2 * space.l },
  row: { flexDirection: 'row', gap: space.m, marginTop: space.s },
  half: { flex: 1 },
});
