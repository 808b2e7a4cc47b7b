import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { FaultArea, useChecks, type Checks } from '@/components/FieldFault';
import type { Fault } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { layout, pageMargin, space } from '@/theme/layout';

interface Props {
  title: string;
  button: string;
  /** What there is to take from. */
  balance?: string;
  faultOf: (typed: string) => Fault;
  isBusy: boolean;
  onClose: () => void;
  onAmount: (typed: string, checks: Checks) => void;
}

/** Asks how much is to go into the wallet or out of it. */
export function AmountPopUp({ title, button, balance, faultOf, isBusy, onClose, onAmount }: Props) {
  const [amount, setAmount] = useState('');
  const { told, ...checks } = useChecks([['amount', faultOf(amount)]]);
  return (
    <ModalFrame visible holdsInput onClose={onClose} label={title}>
      <Card style={styles.card}>
        <Text look="title" role="heading">
          {title}
        </Text>
        {balance !== undefined && (
          <Text look="body">
            Available Balance: <Text look="title">{balance}</Text>
          </Text>
        )}
        <FaultArea value={told}>
          <AmountField placeHolder="Amount" value={amount} editable={!isBusy} onChangeText={setAmount} />
        </FaultArea>
        <View style={styles.buttons}>
          <CustomButton look="quiet" text="Close" buttonStyle={styles.button} onPress={onClose} />
          <CustomButton
            text={button}
            isLoading={isBusy}
            disabled={isBusy}
            buttonStyle={styles.button}
            onPress={() => onAmount(amount, checks)}
          />
        </View>
      </Card>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: { width: layout.window.width - 2 * pageMargin, maxWidth: '100%' },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1, paddingHorizontal: space.s },
});
