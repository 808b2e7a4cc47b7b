import { AnswerScroll, CardShapes, Unloaded } from '@/components/Answers';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { useReport } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';

import { AllocationView } from '../parts/AllocationView';
import { allocationPoints } from '../parts/allocation';
import { HoldingList } from '../parts/HoldingList';
import { AgeLine } from '../parts/VersionLine';

import { clientGraphicalData, graphicalAnalysis } from './graphicalAnalysis';

/** What a member's funds lie in, as pictures. */
export function GraphicalAnalysisScreen() {
  const { member } = useParams('GraphicalAnalysis');
  const charts = useReport(clientGraphicalData(member.ID), 'always');
  const holdings = useAnswer(graphicalAnalysis(member.ID));
  const pull = () => {
    charts.pull();
    void holdings.askAgain();
  };
  return (
    <Page title="Graphical Analysis">
      <AnswerScroll asked={{ ...charts, answer: charts.answer ?? holdings.answer, pull }} what="The analysis">
        {() => (
          <>
            {charts.answer && (
              <>
                <AllocationView
                  title="Scheme Type Wise Analysis"
                  points={allocationPoints(charts.answer.schemeType).map((point) => ({ ...point, amount: '' }))}
                />
                <AllocationView
                  title="Portfolio Asset Allocation"
                  points={allocationPoints(charts.answer.portfolioAssetAllocation)}
                />
              </>
            )}
            {!charts.answer && (charts.isMissing ? <Unloaded what="The charts" asked={charts} /> : <CardShapes />)}
            {holdings.isMissing && <Unloaded what="The holdings" asked={holdings} />}
            {holdings.answer && (
              <>
                <HoldingList title="Equity Holdings" kind="equity" holdings={holdings.answer.equityHolding} />
                <HoldingList title="Sector Exposure" kind="sector" holdings={holdings.answer.sectorExposure} />
                <HoldingList title="Debt Holdings" kind="debt" holdings={holdings.answer.debtHolding} />
              </>
            )}
          </>
        )}
      </AnswerScroll>
      <AgeLine report={charts} />
    </Page>
  );
}
