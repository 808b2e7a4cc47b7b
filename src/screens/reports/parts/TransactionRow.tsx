import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { toneOf, type TextTone } from '@/theme/text';
import { getFormattedDateForSpecificString } from '@/utils/dates';
import { rupeesOf } from '@/utils/money';

import type { FolioTransaction } from './folio';

/** What was taken out is told, what was paid in is usual. */
const lossAlone = (amount: string): TextTone => (amount.startsWith('-') ? 'loss' : 'plain');

/** What a transaction has become by today. */
export const TransactionRow = ({ transaction }: { transaction: FolioTransaction }) => {
  const { transactionDate, transactionType, amount, nav, units, currentValue, gainLoss, abs, xirr } = transaction;
  return (
    <Card>
      <View style={styles.date}>
        <Text look="label">Transaction Date:</Text>
        <Text look="name">{getFormattedDateForSpecificString(transactionDate)}</Text>
      </View>
      <Figures
        of={[
          { label: 'Current Value', value: rupeesOf(currentValue), tone: lossAlone(currentValue) },
          { label: 'Amount', value: rupeesOf(amount), tone: lossAlone(amount) },
          { label: 'NAV', value: nav },
        ]}
      />
      <Figures
        of={[
          { label: 'Transaction Type', value: transactionType },
          { label: 'Profit/Loss', value: rupeesOf(gainLoss), tone: toneOf(gainLoss) },
          { label: 'UNITS', value: units, tone: lossAlone(units) },
        ]}
      />
      <View style={styles.returns}>
        <Figures
          of={[
            { label: 'Abs. Rtn.', value: abs && `${abs}%`, tone: toneOf(abs) },
            { label: 'XIRR', value: xirr, tone: toneOf(xirr) },
          ]}
        />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  date: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.m },
  returns: { paddingTop: space.m, borderTopWidth: 1, borderTopColor: colors.greyButtonBackground },
});
