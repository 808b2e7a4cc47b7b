/*
 * Arranges the home screen's cards in one fixed order, with the looks of the default layout. Data
 * comes in through the props and actions go back through self. When the family's record is
 * missing, the cards that depend on it are left out, while the recommended funds and the
 * calculator stay.
 */
import { useMemo } from 'react';

import { FamilyMemberAllocation } from '../cards/FamilyMemberAllocation';
import { FamilyMFReport } from '../cards/FamilyMFReport';
import { looks } from '../cards/looks';
import { MyGoals } from '../cards/MyGoals';
import { RecommendedFunds } from '../cards/RecommendedFunds';
import { ReturnCalculator } from '../cards/ReturnCalculator';
import { Vendrel } from '../cards/Vendrel';
import type { LayoutProps } from '../layoutProps';

const look = looks.default;

export function DefaultDashboard(props: LayoutProps) {
  const { familyMFReport, familyWiseLiveSIPData, liveSIPLoading, vendrelData, navigation, self } = props;
  // The memo hands the card the same object until the SIP figures or their loading flag change,
  // instead of a new one on each render.
  const liveFamilySIP = useMemo(
    () => ({ ...familyWiseLiveSIPData, liveSIPLoading }),
    [familyWiseLiveSIPData, liveSIPLoading],
  );
  // Figures that are known stay on the screen while newer ones are fetched.
  const isWaiting = props.loading && !props.isMissing && !familyMFReport.CurrentValue;

  // With loading true and a CurrentValue of '5000', isWaiting is false and the figures stay;
  // without a CurrentValue it is true. The Vendrel card waits only if its own totalAmt is empty as
  // well.
  return (
    <>
      {!props.isMissing && (
        <>
          <FamilyMFReport
            familyMFReport={familyMFReport}
            navigation={navigation}
            liveFamilySIP={liveFamilySIP}
            isLoading={isWaiting}
            look={look.familyReport}
          />
          <FamilyMemberAllocation
            allocationData={props.familyMemberAllocation}
            loadingWebview={props.loadingWebview}
            setLoadingState={self.setLoadingWebview}
            isLoading={isWaiting}
          />
        </>
      )}
      {props.showVendrel && (
        <Vendrel
          loading={isWaiting && !vendrelData.totalAmt}
          vendrelData={vendrelData}
          navigation={navigation}
          look={look.vendrel}
        />
      )}
      <RecommendedFunds
        recommendedFunds={props.recommendedFunds}
        loadingRecommendedFunds={props.loadingRecommendedFunds}
        onSelectFund={self.investNowAction}
        look={look.recommendedFunds}
      />
      <ReturnCalculator loading={isWaiting} look={look.calculator} />
      {!props.isMissing && (
        <MyGoals
          loading={isWaiting}
          myGoals={props.myGoals}
          navigation={navigation}
          aimvaneFactFinderLinks={props.aimvaneFactFinderLinks}
          look={look.goals}
        />
      )}
    </>
  );
}
