import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { strong } from '@/theme/text';

const tints: Partial<Record<string, string>> = { Buy: '#2f7d73', 'Buy NFO': '#c43d26' };

type Fact = readonly [label: string, value: string];

interface Props {
  when: string;
  /** Stands beside the time. */
  aside?: ReactNode;
  type: string;
  schemeName: string;
  quantity: string;
  facts: readonly Fact[];
  /** What the exchange says of the order, such as what is still to be done. */
  message?: Fact;
  children?: ReactNode;
}

/** One order of a log. */
export const LogCard = ({ when, aside, type, schemeName, quantity, facts, message, children }: Props) => (
  <Card>
    <View style={styles.row}>
      <Text look="label">{when}</Text>
      {aside}
    </View>
    <View style={styles.order}>
      <View style={[styles.type, { backgroundColor: tints[type] ?? colors.placegrey }]}>
        <Text look="note" style={styles.typeText}>
          {type}
        </Text>
      </View>
      <View style={styles.names}>
        <Text look="name">{schemeName}</Text>
        <Text look="title">{quantity}</Text>
      </View>
    </View>
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <Text key={label} look="note">
          {label}: <Text tone="plain">{value}</Text>
        </Text>
      ))}
    </View>
    {!!message?.[1] && (
      <Text look="body" tone="quiet" style={styles.message}>
        {message[0]}: <Text style={styles.words}>{message[1]}</Text>
      </Text>
    )}
    {children}
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.s },
  order: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  type: {
    width: 76,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xs,
    borderRadius: corner.control,
  },
  typeText: { color: colors.white, textAlign: 'center' },
  names: { flex: 1, gap: 2 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l, rowGap: 2 },
  message: { padding: space.m, borderRadius: corner.control, backgroundColor: colors.lightBackgroundGrey },
  words: { ...strong, color: colors.black },
});
