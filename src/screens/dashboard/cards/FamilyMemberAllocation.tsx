import { memo } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { familyMemberAllocationGraph } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartShape } from '@/components/chart/ChartShape';
import { ChartView } from '@/components/chart/ChartView';
import { ActivityLoader } from '@/components/loaders';
import { Text } from '@/components/Text';

import type { AllocationPoint } from '../layoutProps';

import { allocationStyles as styles } from './allocationStyles';

interface Props {
  allocationData: AllocationPoint[];
  loadingWebview: boolean;
  setLoadingState: (isLoading: boolean) => void;
  isLoading?: boolean;
}

/** How the family's funds are divided among its members; every layout but one shows this card. */
export const FamilyMemberAllocation = memo(function FamilyMemberAllocation({
  allocationData,
  loadingWebview,
  setLoadingState,
  isLoading = false,
}: Props) {
  const chart = familyMemberAllocationGraph(allocationData, chartHeight);
  return (
    <Card title="Family Member Allocation">
      <View style={styles.chart} aria-hidden={isLoading}>
        {chart.slices.length > 0 ? (
          <ChartView title="Family Member Allocation" chart={chart} onLoading={setLoadingState} />
        ) : isLoading ? (
          <ChartShape kind="ring" />
        ) : (
          <Text style={styles.empty}>Each member’s share will stand here once the family has invested.</Text>
        )}
      </View>
      {loadingWebview && <ActivityLoader />}
    </Card>
  );
});
