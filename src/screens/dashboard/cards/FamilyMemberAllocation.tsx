import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Nothing } from '@/components/Answers';
import { Card } from '@/components/Card';
import { familyMemberAllocationGraph, type Slice } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartShape } from '@/components/chart/ChartShape';
import { ChartView } from '@/components/chart/ChartView';
import { ActivityLoader } from '@/components/loaders';
import { setOmbraGraphColors } from '@/theme/chartColors';
import { colors } from '@/theme/colors';

import type { AllocationPoint } from '../layoutProps';

import type { Looks } from './looks';

interface Props {
  allocationData: AllocationPoint[];
  loadingWebview: boolean;
  setLoadingState: (isLoading: boolean) => void;
  isLoading?: boolean;
  /** The family is known to hold nothing. */
  isNone?: boolean;
  look: Looks['allocation'];
}

/** How the family's funds are divided among its members. */
export const FamilyMemberAllocation = memo(function FamilyMemberAllocation({
  allocationData,
  loadingWebview,
  setLoadingState,
  isLoading = false,
  isNone,
  look,
}: Props) {
  const points: Slice[] = allocationData.map((point) => ({ ...point }));
  const background = look.background && colors[look.background];
  const chart = familyMemberAllocationGraph(
    look.isBrown ? setOmbraGraphColors(points) : points,
    chartHeight,
    background,
  );
  return (
    <Card title={look.title}>
      <View style={[styles.chart, { backgroundColor: chart.backgroundColor }]} aria-hidden={isLoading}>
        {chart.slices.length > 0 ? (
          <ChartView title={look.title} chart={chart} onLoading={setLoadingState} />
        ) : isLoading ? (
          <ChartShape kind="ring" />
        ) : (
          <Nothing text={isNone ? 'No holdings yet.' : 'Each member’s share stands here once it is known.'} />
        )}
      </View>
      {loadingWebview && <ActivityLoader />}
    </Card>
  );
});

const styles = StyleSheet.create({ chart: { height: chartHeight, justifyContent: 'center' } });
