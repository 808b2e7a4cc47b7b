import Trash from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomImageButton } from '@/components/buttons';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { onTap } from '@/platform/tap';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { corner, space } from '@/theme/layout';

/** Money that moves between two schemes. */
export const MovedSchemes = ({ from, to }: { from: string; to: string }) => (
  <View style={styles.move}>
    <View style={styles.track}>
      <View style={styles.dot} />
      <View style={styles.way} />
      <View style={styles.dot} />
    </View>
    <View style={styles.ends}>
      <View>
        <Text look="name">{from}</Text>
        <Text look="note">(Source Scheme)</Text>
      </View>
      <View>
        <Text look="name">{to}</Text>
        <Text look="note">(Target Scheme)</Text>
      </View>
    </View>
  </View>
);

/** Why an order that stands in a list cannot be touched. */
export const RestingNote = () => (
  <Text look="label" tone="brand">
    On its way. The next refresh shows what became of it.
  </Text>
);

interface Props {
  logo: string;
  schemeName: string;
  /** The scheme that money leaves, for a move between two. */
  fromSchemeName?: string;
  /** The figure that the order is about. */
  quantity: string;
  quantityLabel: string;
  facts: readonly (readonly [label: string, value: string])[];
  /** What the exchange has answered. */
  message?: string;
  /** It is being sent, or waits for the listing that tells what became of it. */
  isResting?: boolean;
  /** Stands at the line's beginning. */
  tick?: ReactNode;
  /** A tap beside its buttons. */
  onPress?: () => void;
  onDelete: () => void;
}

/** One order in a cart. */
export const OrderLine = ({
  logo,
  schemeName,
  fromSchemeName,
  quantity,
  quantityLabel,
  facts,
  message,
  isResting,
  tick,
  onPress,
  onDelete,
}: Props) => (
  <View style={styles.line} {...(onPress && onTap(onPress))}>
    <View style={styles.head}>
      {!isResting && tick}
      {!!logo && <Picture source={{ uri: logo }} style={styles.logo} />}
      <View style={styles.name}>
        {fromSchemeName ? (
          <MovedSchemes from={fromSchemeName} to={schemeName} />
        ) : (
          <Text look="name">{schemeName}</Text>
        )}
      </View>
      <CustomImageButton
        label={`Delete ${schemeName}`}
        image={Trash}
        imageStyle={styles.bin}
        containerStyle={styles.delete}
        onPress={onDelete}
      />
    </View>
    <View style={styles.facts}>
      <View style={styles.words}>
        {facts.map(([label, value]) => (
          <Text key={label} look="label">
            {label} : <Text tone="plain">{value || '-'}</Text>
          </Text>
        ))}
      </View>
      <View style={styles.quantity}>
        <Text look="label">{quantityLabel}</Text>
        <Text look="title">{quantity}</Text>
      </View>
    </View>
    {isResting && <RestingNote />}
    {!!message && (
      <Text look="label" tone="danger">
        Message: {message}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: {
    gap: space.s,
    paddingVertical: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ground.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  logo: { width: 36, height: 36, borderRadius: corner.control },
  name: { flex: 1 },
  delete: { width: 32, height: 32 },
  bin: { width: 18, height: 18, tintColor: colors.newRed },
  facts: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: space.m },
  words: { flexShrink: 1, gap: 2 },
  quantity: { alignItems: 'flex-end' },
  move: { flexDirection: 'row', gap: space.s },
  ends: { flex: 1, gap: space.s },
  track: { alignItems: 'center', paddingVertical: space.xs },
  way: { flex: 1, width: 1, backgroundColor: colors.greyText },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.greyText },
});
