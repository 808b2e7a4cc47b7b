import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import downArrow from '@/assets/images/bseInvest/downArrow.svg';
import { Card } from '@/components/Card';
import { Figures, type FigureProps } from '@/components/Figures';
import { InitialBadge } from '@/components/InitialBadge';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

interface Props {
  name: string;
  clientId: string;
  /** Tells one registration of a client from another. */
  code: string;
  /** What the exchange calls it, where the facts don't name it. */
  codeName?: string;
  /** Who the client is to the exchange, and how many orders wait. */
  facts: readonly FigureProps[];
  note?: string;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One client's part of a cart. A tap on its head opens and closes it. */
export const ClientCard = ({ name, clientId, code, codeName, facts, note, isOpen, onPress, children }: Props) => (
  <Card style={styles.card}>
    <Touchable aria-expanded={isOpen} aria-label={`Name: ${name}, ${code}`} style={styles.head} onPress={onPress}>
      <View style={styles.row}>
        <InitialBadge name={name} id={clientId} />
        <View style={styles.name}>
          <Text look="title" numberOfLines={2}>
            {name}
          </Text>
          {codeName && (
            <Text look="label">
              {codeName}: {code}
            </Text>
          )}
        </View>
        <Picture source={downArrow} tintColor={colors.greyText} style={[styles.arrow, isOpen && styles.turned]} />
      </View>
      <Figures of={facts} />
      {!!note && <Text look="label">{note}</Text>}
    </Touchable>
    {isOpen && children}
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: 'hidden' },
  head: { gap: space.m, padding: space.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1 },
  arrow: { width: 20, height: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
});
