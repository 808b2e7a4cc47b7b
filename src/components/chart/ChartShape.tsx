import { View } from 'react-native';

import type { Chart } from './charts';
import { chartStyles as styles } from './chartStyles';

const columns = [40, 48, 44, 56, 62, 58, 70, 78];

interface Props {
  kind: Chart['kind'];
  /** For a shape that covers something. */
  backgroundColor?: string;
}

/** Stands where a chart is going to be drawn. */
export const ChartShape = ({ kind, backgroundColor }: Props) => (
  <View style={[styles.shape, { backgroundColor }]} aria-hidden>
    {kind === 'ring' ? (
      <View style={styles.ring} />
    ) : (
      columns.map((height, index) => <View key={index} style={[styles.column, { height: `${height}%` }]} />)
    )}
  </View>
);
