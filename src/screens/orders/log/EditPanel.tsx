import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Told } from '@/api/questions';
import { AmountField } from '@/components/AmountField';
import { CustomButton } from '@/components/buttons';
import { DateField } from '@/components/DateField';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { showToast, tellFailedAct } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { useToday } from '@/session/useToday';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { dayOf, stillFrom, type Day } from '@/utils/dates';
import { plainDigits } from '@/utils/money';

import type { FutureOrder } from '../exchanges/log';
import { amountFault } from '../parts/checks';

interface Props {
  order: FutureOrder;
  save: (day: Day, amount: string) => Promise<Told<string>>;
  onClose: () => void;
}

/** Another amount, or another day, for an order that has not gone out yet. */
export function EditPanel({ order, save, onClose }: Props) {
  const [amount, setAmount] = useState(order.amount);
  const today = useToday();
  const [picked, setPicked] = useState(() => dayOf(order.ExecutionDate));
  const day = stillFrom(today, picked) ?? today;
  const [send, isSending] = useAction(['edit', order.cardId], async () => {
    const saved = await save(day, plainDigits(amount));
    if (saved.end === 'gone') return;
    if (saved.end === 'accepted') showToast(saved.answer);
    else tellFailedAct(saved);
    if (saved.end !== 'refused') onClose();
  });
  const { told, pass } = useChecks([['amount', amountFault(amount)]]);
  return (
    <ModalFrame visible holdsInput onClose={onClose} label="Edit the order" style={styles.panel}>
      <Text look="title" isCentered style={styles.name}>
        {order.schemeName}
      </Text>
      <View style={isSending && styles.untouchable}>
        <FaultArea value={told}>
          <AmountField
            header="Enter Amount"
            placeHolder="Enter Amount"
            value={amount}
            editable={!isSending}
            onChangeText={setAmount}
          />
        </FaultArea>
        <DateField header="Execution Date" day={day} minimumDate={today} onDateChange={setPicked} />
      </View>
      <View style={styles.buttons}>
        <CustomButton look="quiet" text="Cancel" buttonStyle={styles.button} onPress={onClose} />
        <CustomButton text="Save" buttonStyle={styles.button} isLoading={isSending} onPress={() => pass() && send()} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  panel: { width: '90%', padding: space.xl, borderRadius: corner.sheet, backgroundColor: colors.white },
  name: { marginBottom: space.s },
  untouchable: { pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: space.m, paddingTop: space.m },
  button: { flex: 1 },
});
