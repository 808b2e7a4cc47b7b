import { View } from 'react-native';

import type { Chart } from './charts';
import { chartHeight, chartStyles as styles } from './chartStyles';

const columns = [40, 48, 44, 56, 62, 58, 70, 78];

/** Stands where a chart is going to be drawn. */
export const ChartShape = ({ kind, height = chartHeight }: Pick<Chart, 'kind'> & { height?: number }) => (
  <View style={[styles.shape, { height }]} aria-hidden>
    {kind === 'ring' ? (
      <View style={styles.ring} />
    ) : (
      columns.map((height, index) => <View key={index} style={[styles.column, { height: `${height}%` }]} />)
    )}
  </View>
);
