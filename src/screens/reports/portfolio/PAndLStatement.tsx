import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { ShimmerView } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { cards } from './pAndL';

interface Props {
  /** By their fields; shapes stand in their places until they are there. */
  figures?: Record<string, string>;
}

/** Amounts below each other, and what they come to side by side and larger. */
export const PAndLStatement = ({ figures }: Props) => (
  <>
    {cards.map(({ color, cells, isResult }, index) => (
      <Card key={index} style={isResult && styles.results}>
        {cells.map(({ title, formula, field }, place) => (
          <View key={title} style={isResult ? [styles.result, place > 0 && styles.atRight] : styles.line}>
            <View style={styles.name}>
              <Text look="label">{title}</Text>
              {formula && (
                <Text look="note" style={styles.formula}>
                  {formula}
                </Text>
              )}
            </View>
            <View style={!figures && styles.unknown} aria-hidden={!figures}>
              <FittingText style={[isResult ? textLooks.heading : textLooks.figure, { color }]} numberOfLines={1}>
                {figures ? figures[field] : '-'}
              </FittingText>
              {!figures && <ShimmerView />}
            </View>
          </View>
        ))}
      </Card>
    ))}
    <View style={styles.notes}>
      <Text look="note" tone="danger">
        **Note - In case of partial redemption, XIRR will vary from Live MF Portfolio.
      </Text>
      <Text look="note" tone="danger">
        The P&L report is showing both realised and unrealised funds.
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.s },
  results: { flexDirection: 'row', justifyContent: 'space-between' },
  result: { flexShrink: 1, justifyContent: 'space-between', gap: space.xs },
  atRight: { alignItems: 'flex-end' },
  name: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  formula: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: corner.control,
    backgroundColor: colors.lightBackgroundGrey,
  },
  unknown: { minWidth: 80 },
  notes: {
    gap: space.xs,
    padding: space.m,
    borderRadius: corner.control,
    backgroundColor: `${colors.black}08`,
  },
});
