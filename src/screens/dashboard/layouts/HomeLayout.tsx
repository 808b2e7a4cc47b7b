/*
 * Renders the home screen's cards in the layout that the app state names: layouts supplies the
 * components, looks their appearance. While the screen is opening, the family's card is the only
 * one rendered; the others join it afterwards. Cards that depend on the family's record are left
 * out when it is missing.
 */
import { memo, useMemo } from 'react';

import { useAppState } from '@/session/appState';
import { amountOf } from '@/utils/money';

import { FamilyMFReport } from '../cards/family/FamilyMFReport';
import { FamilyMemberAllocation } from '../cards/FamilyMemberAllocation';
import { MyGoals } from '../cards/goals/MyGoals';
import { layoutFor, looks } from '../cards/looks';
import { RecommendedFunds } from '../cards/RecommendedFunds';
import type { LayoutProps } from '../layoutProps';

import { layouts } from './layouts';

/** The cards of the home screen, as the distributor's layout has them. */
export const HomeLayout = memo(function HomeLayout(props: LayoutProps) {
  // memo compares the props by reference, so a new array or object for unchanged data makes all
  // the cards render again.
  const { familyMFReport, familyWiseLiveSIPData, liveSIPLoading, vendrelData, navigation, self } = props;
  const name = useAppState((state) => layoutFor(state.layouts));
  // The same name picks the row here and in looks, so a card's arrangement and its look belong to
  // one layout.
  const { Family, Vendrel, Calculator, Goal, goalsFirst } = layouts[name];
  const look = looks[name];
  const liveFamilySIP = useMemo(
    () => ({ ...familyWiseLiveSIPData, liveSIPLoading }),
    [familyWiseLiveSIPData, liveSIPLoading],
  );
  // Figures that are known stay on the screen while newer ones are fetched.
  const isWaiting = props.isOpening || (props.loading && !props.isMissing && !familyMFReport.CurrentValue);
  // Made ahead of the return because it stands before or after the calculator, depending on
  // goalsFirst. The key lets React move the same card, with its state, if that flag changes while
  // the screen is open. A missing record makes this false, which renders nothing.
  const goals = !props.isMissing && (
    <MyGoals
      key="goals"
      loading={isWaiting}
      myGoals={props.myGoals}
      navigation={navigation}
      aimvaneFactFinderLinks={props.aimvaneFactFinderLinks}
      look={look.goals}
      Goal={Goal}
    />
  );

  // askAgain reaches a card only while its data is missing. isNone is true only for a known amount
  // of zero; if amountOf gives nothing, it is undefined, so an unknown sum is not taken for an
  // empty one.
  return (
    <>
      {!props.isMissing && (
        <FamilyMFReport
          familyMFReport={familyMFReport}
          navigation={navigation}
          liveFamilySIP={liveFamilySIP}
          isLoading={isWaiting}
          look={look.familyReport}
          Arrangement={Family}
        />
      )}
      {!props.isOpening && (
        <>
          {!props.isMissing && (
            <FamilyMemberAllocation
              allocationData={props.familyMemberAllocation}
              loadingWebview={props.loadingWebview}
              setLoadingState={self.setLoadingWebview}
              isLoading={isWaiting}
              isNone={amountOf(familyMFReport.CurrentValue)?.eq(0)}
              look={look.allocation}
            />
          )}
          {props.showVendrel && (
            <Vendrel
              loading={props.refreshingVendrel}
              vendrelData={vendrelData}
              oldVendrelDate={props.oldVendrelDate}
              askAgain={props.isVendrelMissing ? self.getVendrelStatus : undefined}
              navigation={navigation}
              look={look.vendrel}
            />
          )}
          <RecommendedFunds
            recommendedFunds={props.recommendedFunds}
            loadingRecommendedFunds={props.loadingRecommendedFunds}
            askAgain={props.areFundsMissing ? self.getRecommendedFunds : undefined}
            onSelectFund={self.investNowAction}
            look={look.recommendedFunds}
          />
          {goalsFirst && goals}
          <Calculator look={look.calculator} />
          {!goalsFirst && goals}
        </>
      )}
    </>
  );
});
