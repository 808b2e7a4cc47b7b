import {
  familyMemberAllocationGraph,
  familyMFReportMonthlyGraph,
  returnCalculatorGraph,
} from '@/components/chart/charts';
import { ChartView } from '@/components/chart/ChartView';
import { colors } from '@/theme/colors';

import { Sample, Shelf } from './Shelf';

const height = 240;
const slices = [
  { name: 'Equity', y: 6_500_000 },
  { name: 'Debt', y: 2_400_000 },
  { name: 'Gold', y: 900_000 },
];
const months = ['Jan', 'Feb', 'Mar', 'Apr'];
const currentData = [310_000, 330_000, null, 362_000];
const investedData = [300_000, 310_000, 320_000, 330_000];

export const Charts = () => (
  <Shelf>
    <Sample name="Over time, with a gap">
      <ChartView
        title="Monthly values"
        chart={familyMFReportMonthlyGraph({ months, currentData, investedData, height })}
      />
    </Sample>
    <Sample name="Side by side">
      <ChartView
        title="Ways to save"
        chart={returnCalculatorGraph(
          ['Savings', 'Funds'],
          [{ name: 'Return', data: [10_328, 11_200], color: colors.appPrimaryColor, valueSize: 12 }],
          height,
        )}
      />
    </Sample>
    <Sample name="Shares">
      <ChartView title="Allocation" chart={familyMemberAllocationGraph(slices, height)} />
    </Sample>
  </Shelf>
);
