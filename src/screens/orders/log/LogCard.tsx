import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Tag } from '@/components/Tag';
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
      <Text look="name">{schemeName}</Text>
      <View style={styles.row}>
        <Text look="total" style={styles.quantity}>
          {quantity}
        </Text>
        <Tag text={type} colour={tints[type] ?? colors.placegrey} />
      </View>
    </View>
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <Text key={label} look="note">
          {label}: <Text tone="plain">{value || '-'}</Text>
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
  order: { gap: space.xs },
  quantity: { flexShrink: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l, rowGap: 2 },
  message: { padding: space.m, borderRadius: corner.control, backgroundColor: colors.lightBackgroundGrey },
  words: { ...strong, color: colors.black },
});
