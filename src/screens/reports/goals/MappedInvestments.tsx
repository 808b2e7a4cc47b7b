/*
 * Draws the cards that the goal details screen opens under its totals: investments already mapped
 * to the goal, grouped by kind, and those merely planned. One table of kinds drives the grouping
 * and also the test of whether there is anything to show, so the two agree. Records come in as
 * texts and get their rupee signs, percent signs and dates only here. A planned amount that comes
 * out empty is shown as '-'.
 */
import Commodity from 'lucide-react-native/icons/gem';
import Deposit from 'lucide-react-native/icons/landmark';
import Equity from 'lucide-react-native/icons/trending-up';
import Insurance from 'lucide-react-native/icons/umbrella';
import MutualFund from 'lucide-react-native/icons/chart-pie';
import PostOffice from 'lucide-react-native/icons/mailbox';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { percent } from '@/utils/amounts';
import { getFormattedDateForReverseSpecificString } from '@/utils/dates';
import { rupeesOf } from '@/utils/money';
import { capitalize } from '@/utils/text';

import type { GoalMappedInvestment, GoalPlannedInvestment, GoalRecord } from './goals';

/**
 * Each list is the name of a field of GoalRecord, and 'as const' keeps those names exact, so that
 * goal[list] is type-checked. The order here is the order on the screen. A new kind needs its list
 * read in goalOf as well as a row here; the heading, the cards and the test below then follow by
 * themselves.
 */
const classes = [
  { list: 'mutual', title: 'Mutual Funds', icon: MutualFund },
  { list: 'equity', title: 'Equity Funds', icon: Equity },
  { list: 'lic', title: 'LIC', icon: Insurance },
  { list: 'po', title: 'Post Office', icon: PostOffice },
  { list: 'commodity', title: 'Commodity', icon: Commodity },
  { list: 'fd', title: 'Fixed Deposit', icon: Deposit },
] as const;

/**
 * True as soon as one kind has an investment. The details screen shows its Expander by this, and
 * MappedInvestments drops empty kinds by the same condition, so an opened list has at least one
 * group.
 */
export const hasMappedInvestments = (goal: GoalRecord) => classes.some(({ list }) => goal[list].length > 0);

/**
 * One mapped investment, with its figures in three pairs. Without an image the picture gets no
 * source, rather than an address that is empty.
 */
const InfoView = ({ data }: { data: GoalMappedInvestment }) => (
  <Card>
    <View style={styles.heading}>
      <Picture source={data.assetImage ? { uri: data.assetImage } : undefined} style={styles.logo} />
      <Text look="name" style={styles.name}>
        {data.fundName}
      </Text>
    </View>
    <Figures
      of={[
        { label: 'Nav', value: data.fundPerformance },
        { label: 'Allocation', value: percent(data.allocation) },
      ]}
    />
    <Figures
      of={[
        { label: 'Folio Number', value: data.folioNumber },
        { label: 'Investment Mode', value: data.investmentTypeShow },
      ]}
    />
    <Figures
      of={[
        { label: 'Mapped Monthly', value: rupeesOf(data.monthly) },
        { label: 'Mapped Lumpsum', value: rupeesOf(data.onetime) },
      ]}
    />
  </Card>
);

/** What already works for the goal, by kind. */
export const MappedInvestments = ({ goal }: { goal: GoalRecord }) =>
  classes
    .filter(({ list }) => goal[list].length > 0)
    .map(({ list, title, icon }) => (
      <View key={list} style={styles.group}>
        <View style={styles.heading}>
          <View style={styles.icon}>
            <Picture source={icon} style={styles.drawing} tintColor={colors.greyText} />
          </View>
          <Text look="title">{title}</Text>
        </View>
        {goal[list].map((investment, index) => (
          <InfoView key={index} data={investment} />
        ))}
      </View>
    ));

/** What the investor means to add, and when it will be talked over. */
export const PlannedInvestment = ({ investment }: { investment: GoalPlannedInvestment }) => (
  <Card>
    <View style={styles.heading}>
      <Text look="name" style={styles.name}>
        {investment.name}
      </Text>
      <Text look="figure">| {rupeesOf(investment.amount) || '-'}</Text>
    </View>
    <View style={styles.notes}>
      <Text look="label">Meeting Date: {getFormattedDateForReverseSpecificString(investment.date)}</Text>
      <Text look="label">Assets Type: {capitalize(investment.investmentType)}</Text>
    </View>
  </Card>
);

/**
 * The name takes the width left in its heading, so a long one wraps instead of pushing the logo or
 * amount aside. A drawing of 22 centred in its box of 40 leaves 9 on each side. The two notes of a
 * planned investment move to separate lines when they don't fit on one.
 */
const styles = StyleSheet.create({
  group: { gap: space.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner.control,
    backgroundColor: colors.white,
  },
  drawing: { width: 22, height: 22 },
  logo: { width: 40, height: 40, borderRadius: corner.control },
  name: { flex: 1 },
  notes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.xs },
});
