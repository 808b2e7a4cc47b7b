import { View, StyleSheet } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { Choice } from '@/components/Choice';
import { fieldHeight } from '@/components/textInputStyles';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';
import { space } from '@/theme/layout';

import { isAll, isMoney, quantityHint, quantityKinds, volumeOf, type Quantity } from './quantity';

interface Props {
  quantity: Quantity;
  onQuantity: (quantity: Quantity) => void;
  holding: MfuHolding;
  row: MfuThreshold | undefined;
}

/** How much of a holding: in rupees, in units, or all of it. */
export function QuantityFields({ quantity, onQuantity, holding, row }: Props) {
  const hint = quantityHint(quantity, holding, row);
  return (
    <View style={styles.row}>
      <View style={styles.value}>
        <AmountField
          header={quantity.kind.title}
          placeHolder={quantity.kind.title}
          isMoney={isMoney(quantity)}
          editable={!isAll(quantity)}
          value={String(volumeOf(quantity, holding))}
          onChangeText={(text) => onQuantity({ ...quantity, text })}
          showBottomText={hint !== ''}
          bottomText={hint}
        />
      </View>
      <View style={styles.kind}>
        <Choice
          title="Select Value"
          placeholderText="Select Value"
          options={quantityKinds}
          textOf={({ title }) => title}
          chosen={quantity.kind}
          onChoose={(kind) => onQuantity({ kind, text: '' })}
          inputViewStyles={styles.chosen}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.l },
  value: { flex: 3 },
  kind: { flex: 2, marginVertical: 10 },
  // Its line goes on where that of the text field ends.
  chosen: { height: fieldHeight + 1, marginTop: 0 },
});
