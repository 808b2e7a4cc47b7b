import { useMemo } from 'react';

import { FamilyMemberAllocation } from '../cards/FamilyMemberAllocation';
import { FamilyMFReport } from '../cards/FamilyMFReport';
import { MyGoals } from '../cards/MyGoals';
import { RecommendedFunds } from '../cards/RecommendedFunds';
import { ReturnCalculator } from '../cards/ReturnCalculator';
import { Vendrel } from '../cards/Vendrel';
import type { LayoutProps } from '../layoutProps';

export function DefaultDashboard(props: LayoutProps) {
  const { familyMFReport, familyWiseLiveSIPData, liveSIPLoading, navigation, self } = props;
  const liveFamilySIP = useMemo(
    () => ({ ...familyWiseLiveSIPData, liveSIPLoading }),
    [familyWiseLiveSIPData, liveSIPLoading],
  );
  // Figures that are known stay on the screen while newer ones are fetched.
  const isWaiting = props.loading && !familyMFReport.CurrentValue;

  return (
    <>
      <FamilyMFReport
        familyMFReport={familyMFReport}
        navigation={navigation}
        liveFamilySIP={liveFamilySIP}
        isLoading={isWaiting}
      />
      <FamilyMemberAllocation
        allocationData={props.familyMemberAllocation}
        loadingWebview={props.loadingWebview}
        setLoadingState={self.setLoadingWebview}
        isLoading={isWaiting}
      />
      {props.showVendrel && (
        <Vendrel loading={isWaiting} vendrelData={props.vendrelData} navigation={navigation} self={self} />
      )}
      <RecommendedFunds
        recommendedFunds={props.recommendedFunds}
        loadingRecommendedFunds={props.loadingRecommendedFunds}
        onSelectFund={self.investNowAction}
      />
      <ReturnCalculator loading={isWaiting} />
      <MyGoals
        loading={isWaiting}
        myGoals={props.myGoals}
        navigation={navigation}
        aimvaneFactFinderLinks={props.aimvaneFactFinderLinks}
      />
    </>
  );
}
