import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { graphicalAnalysisGraph } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Text } from '@/components/Text';
import { ground } from '@/theme/ground';

import { slicesOf, type AllocationPoint } from './allocation';
import { AllocationRow } from './AllocationRow';
import { SectionTitle } from './SectionTitle';

interface Props {
  title: string;
  points: readonly AllocationPoint[];
  /** Writes each part's name beside the ring too. */
  showsNames?: boolean;
}

/** How money is divided: a ring, and below it the list of its parts. */
export function AllocationView({ title, points, showsNames = false }: Props) {
  const hasAmounts = points.some(({ amount }) => amount);
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <ChartView
        title={title}
        chart={graphicalAnalysisGraph({
          slices: slicesOf(points),
          height: chartHeight,
          backgroundColor: ground.page,
          hidesNames: !showsNames,
        })}
      />
      <Card>
        <View style={styles.header}>
          <Text look="label">Category</Text>
          <Text look="label">{hasAmounts ? 'Amount (Allocation %)' : 'Allocation %'}</Text>
        </View>
        {points.map(({ name, share, color, amount }, place) => (
          <AllocationRow key={place} name={name} color={color} percentage={share} holdingAmount={amount} />
        ))}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', justifyContent: 'space-between' } });
