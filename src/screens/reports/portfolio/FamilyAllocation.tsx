import { View } from 'react-native';

import { Card } from '@/components/Card';
import { graphicalAnalysisGraph } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Text } from '@/components/Text';
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { ground } from '@/theme/ground';

import { slicesOf, type AllocationPoint } from '../parts/allocation';
import { AllocationRow } from '../parts/AllocationRow';

import { mfReportStyles as styles } from './mfReportStyles';

const title = 'Family Portfolio Asset Allocation';

/** What the family's funds lie in; nothing where the platform does not tell. */
export const FamilyAllocation = ({ points }: { points: AllocationPoint[] }) =>
  points.length > 0 && (
    <>
      <Text look="title" role="heading" style={styles.title}>
        {title}
      </Text>
      <ChartView
        title={title}
        chart={graphicalAnalysisGraph({
          slices: slicesOf(points),
          height: chartHeight,
          backgroundColor: ground.page,
          hidesNames: appCustomizationClient !== SOLVANE_CLIENTS.OMBRA,
        })}
      />
      <Card>
        <View style={styles.legendHeader}>
          <Text look="label">Category</Text>
          <Text look="label">Amount (Allocation %)</Text>
        </View>
        {points.map(({ name, share, color, amount }) => (
          <AllocationRow key={name} name={name} color={color} percentage={share} holdingAmount={amount} />
        ))}
      </Card>
    </>
  );
