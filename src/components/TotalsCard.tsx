import { StyleSheet, View } from 'react-native';

import { FittingText } from '@/platform/FittingText';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { textLooks, textTones } from '@/theme/text';

import { Card } from './Card';
import type { FigureProps } from './Figures';
import { MFInfoView } from './MFInfoView';
import { ShimmerView } from './shimmer';
import { Text } from './Text';

interface TilesProps {
  /** Two stand side by side; a tap leads to what stands behind one. */
  of: readonly (FigureProps & { onPress?: () => void })[];
  /** What is missing is on its way. */
  isLoading?: boolean;
  /** The place of the one that the others are about. */
  leader?: number;
}

const Tiles = ({ of: figures, isLoading, leader }: TilesProps) => (
  <View style={styles.tiles}>
    {figures.map(({ label, value = '', tone, onPress }, place) => (
      <MFInfoView
        key={label}
        title={label}
        value={String(value)}
        tone={tone}
        leads={place === leader}
        onPress={onPress}
        isLoading={isLoading && !value}
        viewStyles={[styles.tile, place % 2 === 1 && styles.right]}
      />
    ))}
  </View>
);

/** Totals in rows of one or two. The first row's last one, what it is all worth, leads. */
export const TotalsGrid = ({ rows, isLoading }: { rows: readonly FigureProps[][]; isLoading?: boolean }) => (
  <Card style={styles.card}>
    <View style={styles.grid}>
      {rows.map((row, place) => (
        <Tiles key={place} of={row} isLoading={isLoading} leader={place ? undefined : row.length - 1} />
      ))}
    </View>
  </Card>
);

interface Props extends Pick<TilesProps, 'isLoading'> {
  /** The figure that the investor came for. */
  headline: FigureProps;
  /** Told beside it: the day's change. */
  change?: FigureProps;
  totals: TilesProps['of'];
}

/** What a family, a member or a class of assets comes to. */
export const TotalsCard = ({ headline, change, totals, isLoading = false }: Props) => (
  <Card style={styles.card}>
    <View style={styles.headline}>
      <Text look="body" tone="quiet">
        {headline.label}
      </Text>
      <View aria-hidden={isLoading && !headline.value}>
        <FittingText
          numberOfLines={1}
          style={[textLooks.value, { color: textTones[headline.tone ?? 'plain']() }, styles.value]}
        >
          {headline.value || '-'}
        </FittingText>
        {isLoading && !headline.value && <ShimmerView />}
      </View>
      {change && (
        <Text look="body" isCentered>
          {change.label}{' '}
          <Text look="figure" tone={change.tone}>
            {change.value || '-'}
          </Text>
        </Text>
      )}
    </View>
    <Tiles of={totals} isLoading={isLoading} />
  </Card>
);

const line = { borderColor: colors.greyButtonBackground };

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: 'hidden' },
  headline: { alignItems: 'center', gap: space.xs, padding: space.l },
  value: { minWidth: 160, textAlign: 'center' },
  /** The first row needs no line above it. */
  grid: { marginTop: -1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { ...line, flexGrow: 1, flexBasis: '50%', borderTopWidth: 1 },
  right: { ...line, borderLeftWidth: 1 },
});
