/*
 * Shows one goal from top to bottom: its dates and ages, the chart of target against investments,
 * what is still needed, and the mapped and planned totals. The goal comes with the route, but the
 * record of the same id in the kept list takes its place when there is one. The parts below only
 * draw what they are given; the screen holds two open-or-closed flags, one for each list of
 * investments. Each flag is switched by an Expander inside a totals card, while the list it opens
 * is drawn after that card.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Expander } from '@/components/Expander';
import { Figure, FigureLine } from '@/components/Figures';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useRecord } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, pageMargin, space } from '@/theme/layout';
import { percent } from '@/utils/amounts';
import { cutRupees, rupeesOf } from '@/utils/money';

import { goalAchievementGraph, targetColor } from './goalChart';
import { goalIn, myGoals, type GoalRecord } from './goals';
import { MappedInvestments, PlannedInvestment, hasMappedInvestments } from './MappedInvestments';

/**
 * Merges this screen's parameters into the shared route types, so that useParams and navigate are
 * checked against them.
 */
declare module '@/session/routes' {
  interface RouteParams {
    /**
     * The whole record travels, not just its id, so the screen has something to draw even when the
     * kept list is absent or no longer holds the goal.
     */
    GoalDetails: { goal: GoalRecord };
  }
}

/** The column that holds a whole date needs more room than the other. */
const wide = 1.25;

/**
 * An empty count stays empty instead of becoming a lone unit: '12' gives '12 Yrs.', '' gives ''.
 */
const years = (count: string) => count && `${count} Yrs.`;

/** What is still to be put aside. */
const neededAmount = (amount: string) => (amount === 'Not Required' ? amount : rupeesOf(amount));

/**
 * Amounts are handed over as bare texts; the rupee sign is added inside the card, so a caller must
 * not add it first.
 */
interface TotalsProps {
  title: string;
  recurring: string;
  oneTime: string;
  /**
   * Drawn under the two amounts, inside the same card. The screen puts the Expander here, and
   * passes false when there is nothing to open.
   */
  children?: ReactNode;
}

/**
 * Serves both the mapped and the planned sums, so a change to its layout shows in both cards.
 */
const Totals = ({ title, recurring, oneTime, children }: TotalsProps) => (
  <Card>
    <Text look="title">{title}</Text>
    <FigureLine label="Recurring" value={rupeesOf(recurring)} />
    <FigureLine label="One Time" value={rupeesOf(oneTime)} />
    {children}
  </Card>
);

/** What is missing to reach the goal, under the sum by which it will fall short or be passed. */
const NeedMore = ({ plan }: { plan: GoalRecord['summaryData'] }) => (
  <View>
    <Card style={styles.needed}>
      <Text look="title" isCentered>
        Need More Investment
      </Text>
      <FigureLine label="Recurring" value={neededAmount(plan.requiredSip)} />
      <FigureLine label="One Time" value={neededAmount(plan.requiredLumpmSum)} />
    </Card>
    {!!plan.shortFallValue && (
      <View style={[styles.badge, { backgroundColor: colors.appPrimaryColor }]}>
        <Text look="figure" style={{ color: textOn(colors.appPrimaryColor) }}>
          {plan.shortFallSurplusDivText}: {rupeesOf(plan.shortFallValue)}
        </Text>
      </View>
    )}
  </View>
);

/** One goal: how far it has come, and what is still to be done for it. */
export function GoalDetailsScreen() {
  // Kept under another name because it is only the fallback: its id finds the current record, and
  // its own figures are used when that search yields nothing.
  const { goal: given } = useParams('GoalDetails');
  // Figures that have changed meanwhile change here too.
  const goal = goalIn(useRecord(myGoals()).answer, given.goalId) ?? given;
  // Taken from the goal chosen above, not from the route's copy, so that the chart, the needed
  // sums and the totals all belong to the same state of the goal.
  const plan = goal.summaryData;
  // Both lists start closed and open independently of each other. The flags live here, not in
  // Totals, because the opened cards are siblings of the totals card.
  const [mappedInvestment, setMappedInvestment] = useState(false);
  const [plannedInvestment, setPlannedInvestment] = useState(false);
  // Decides whether the planned Expander appears at all, and supplies the cards it opens. They are
  // keyed by position, as a planned record carries no id.
  const planned = goal.futureInvestmentDataShow;

  return (
    <Page title={goal.goalName}>
      <ScrollView contentContainerStyle={styles.page}>
        <Card style={styles.head}>
          <Picture source={goal.goalImage ? { uri: goal.goalImage } : undefined} style={styles.picture} />
          <View style={styles.facts}>
            <View style={styles.row}>
              <Figure share={wide} label="Created On" value={goal.creationDate} />
              <Figure label="Goal Year" value={goal.targetYear} />
            </View>
            <View style={styles.row}>
              <Figure share={wide} label="Current Age" value={years(goal.clientCurrentAge)} />
              <Figure label="Goal Duration" value={years(goal.remainYears)} />
            </View>
          </View>
        </Card>
        <Card>
          <Text look="title">Goal Achievement Strategy</Text>
          <ChartView title="Goal Achievement Strategy" chart={goalAchievementGraph(plan, strategyHeight)} />
          <FigureLine mark={targetColor} label="Goal target Amount" value={cutRupees(goal.futureCost)} />
          <FigureLine mark={colors.newRed} label="Achieved" value={cutRupees(goal.achieved)} />
          <FigureLine mark={colors.textGreen} label="Achievability" value={percent(plan.achievability)} />
        </Card>
        <NeedMore plan={plan} />
        <Totals title="Total Investments Mapped" recurring={plan.mappedCostSip} oneTime={plan.mappedCostLumpSum}>
          {hasMappedInvestments(goal) && (
            <Expander
              text="View Mapped Investments"
              isOpen={mappedInvestment}
              onPress={() => setMappedInvestment(!mappedInvestment)}
            />
          )}
        </Totals>
        {mappedInvestment && <MappedInvestments goal={goal} />}
        <Totals title="Total Investment Planned" recurring={plan.plannedSip} oneTime={plan.plannedLumpSum}>
          {planned.length > 0 && (
            <Expander
              text="View Planned Investments"
              isOpen={plannedInvestment}
              onPress={() => setPlannedInvestment(!plannedInvestment)}
            />
          )}
        </Totals>
        {plannedInvestment && planned.map((investment, index) => <PlannedInvestment key={index} {...{ investment }} />)}
      </ScrollView>
    </Page>
  );
}

/** The figures of the first year lie open above the columns. */
const strategyHeight = chartHeight + 60;

/**
 * The badge is taken out of the flow and laid at the top of the view around the needed card. That
 * card's marginTop lets the badge stand partly above its edge, and its larger paddingTop keeps the
 * title clear of it; change the three together. With maxWidth a long shortfall text wraps before
 * it reaches the sides.
 */
const styles = StyleSheet.create({
  page: { gap: space.m, padding: pageMargin, paddingBottom: 100 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  picture: { width: 64, height: 64 },
  facts: { flex: 1, gap: space.m },
  row: { flexDirection: 'row', gap: space.s },
  needed: { marginTop: space.l, paddingTop: space.xxl, backgroundColor: colors.greenWhite },
  badge: {
    position: 'absolute',
    top: 0,
    maxWidth: '90%',
    alignSelf: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: corner.control,
  },
});
