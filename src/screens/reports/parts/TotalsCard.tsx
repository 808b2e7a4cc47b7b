import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { MFInfoView } from '@/components/MFInfoView';
import { ShimmerView } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import type { TextTone } from '@/theme/text';

export interface Total {
  title: string;
  value: string;
  tone?: TextTone;
}

interface Props {
  /** The figure that the investor came for. */
  headline: Total;
  /** Told beside it: the day's change. */
  change?: Total;
  /** Two stand side by side. */
  totals: readonly Total[];
  /** Nothing is known of the figures yet. */
  isLoading?: boolean;
}

/** What a family, a member or a class of assets comes to. */
export const TotalsCard = ({ headline, change, totals, isLoading = false }: Props) => (
  <Card style={styles.card}>
    <View style={styles.headline}>
      <Text look="body" tone="quiet">
        {headline.title}
      </Text>
      <View aria-hidden={isLoading}>
        <Text look="value" tone={headline.tone} style={styles.value}>
          {headline.value}
        </Text>
        {isLoading && <ShimmerView />}
      </View>
      {change && (
        <Text look="body" style={styles.change} aria-hidden={isLoading}>
          {change.title}{' '}
          <Text look="figure" tone={change.tone}>
            {change.value}
          </Text>
        </Text>
      )}
    </View>
    <View style={styles.tiles}>
      {totals.map((total, place) => (
        <MFInfoView
          key={total.title}
          {...total}
          isLoading={isLoading}
          viewStyles={[styles.tile, place % 2 === 1 && styles.right]}
        />
      ))}
    </View>
  </Card>
);

const line = { borderColor: colors.greyButtonBackground };

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: 'hidden' },
  headline: { alignItems: 'center', gap: space.xs, padding: space.l },
  value: { minWidth: 160, textAlign: 'center' },
  change: { textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { ...line, flexGrow: 1, flexBasis: '50%', borderTopWidth: 1 },
  right: { ...line, borderLeftWidth: 1 },
});
