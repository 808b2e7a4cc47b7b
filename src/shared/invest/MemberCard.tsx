/*
 * Shows the member an order is for as one pressable card: a badge, the name and a row of three
 * labelled facts. It keeps no state and changes nothing itself; the whole card is the button, and
 * a press only runs the owner's onPress. The arrows are a picture without a handler of their own.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { InitialBadge } from '@/components/InitialBadge';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import type { Member } from './members';

interface Props {
  /**
   * Asks for just the four fields it shows, so a caller can pass a Member, an NseMember or a plain
   * object with these texts.
   */
  member: Pick<Member, 'clientName' | 'clientId' | 'clientCode' | 'moh'>;
  /** What the exchange calls the member's code. */
  codeName?: string;
  onPress: () => void;
}

/** For whom an order is. A tap leads back to where the member was chosen. */
export function MemberCard({ member, codeName = 'Client Code', onPress }: Props) {
  const styles = useStyles();
  const { clientName, clientId, clientCode, moh } = member;
  // The label is also the React key, so codeName must differ from the two fixed labels. The order
  // counts too: the last fact is the one allowed to shrink.
  const facts = [
    ['Client ID', clientId],
    [codeName, clientCode],
    ['Mode of Holding', moh],
  ];
  return (
    <Touchable aria-label={`${clientName}, change the member`} onPress={onPress}>
      <Card style={styles.card}>
        <InitialBadge name={clientName} id={clientId} />
        <View style={styles.words}>
          <View style={styles.head}>
            <Text look="title" style={styles.name} numberOfLines={2}>
              {clientName}
            </Text>
            <Picture source={ArrowLeftRight} style={styles.change} />
          </View>
          <View style={styles.facts}>
            {facts.map(([label, value], place) => (
              <View key={label} style={place === facts.length - 1 && styles.last}>
                <Text look="note">{label}</Text>
                <Text look="note" tone="plain">
                  {value || '-'}
                </Text>
              </View>
            ))}
          </View>
        </View>
      </Card>
    </Touchable>
  );
}

/**
 * The name takes the width that the arrows leave and may shrink below its text's length, so a long
 * one wraps instead of pushing them out. React Native doesn't shrink views by default; the last
 * fact does, so a long mode of holding stays within the card.
 */
const useStyles = brandStyles(() =>
  StyleSheet.create({
    card: { flexDirection: 'row', paddingVertical: space.m },
    words: { flex: 1, gap: space.xs },
    head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
    name: { flex: 1, minWidth: 0 },
    change: { width: 20, height: 20, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    facts: { flexDirection: 'row', justifyContent: 'space-between', gap: space.s },
    last: { flexShrink: 1 },
  }),
);
