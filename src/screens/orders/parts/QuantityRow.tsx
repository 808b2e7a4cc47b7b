import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { Choice } from '@/components/Choice';
import { fieldHeight } from '@/components/textInputStyles';
import { formRoom, space } from '@/theme/layout';

interface Props<Kind> {
  header: string;
  text: string;
  isMoney: boolean;
  editable: boolean;
  hint: string;
  kinds: readonly Kind[];
  nameOf: (kind: Kind) => string;
  kind: Kind;
  /** A new kind comes without a text. */
  onChange: (quantity: { kind: Kind; text: string }) => void;
}

/** How much leaves a holding, beside what that counts: rupees or units. */
export const QuantityRow = <Kind,>({
  header,
  text,
  isMoney,
  editable,
  hint,
  kinds,
  nameOf,
  kind,
  onChange,
}: Props<Kind>) => (
  <View style={styles.row}>
    <View style={styles.value}>
      <AmountField
        header={header}
        placeHolder={header}
        isMoney={isMoney}
        editable={editable}
        value={text}
        onChangeText={(next) => onChange({ kind, text: next })}
        showBottomText={hint !== ''}
        bottomText={hint}
      />
    </View>
    <View style={styles.kind}>
      <Choice
        title="Select Value"
        placeholderText="Select Value"
        options={kinds}
        textOf={nameOf}
        chosen={kind}
        onChoose={(next) => onChange({ kind: next, text: '' })}
        inputViewStyles={styles.chosen}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.l },
  value: { flex: 3 },
  kind: { ...formRoom, flex: 2 },
  // Its line goes on where that of the text field ends.
  chosen: { height: fieldHeight + 1, marginTop: 0 },
});
