/*
 * Defines what is asked about the investor's goals and how the replies become typed records. Each
 * reader picks named fields out of loose data, and goalOf joins them into one goal with its plan
 * and its lists of investments. The same goalOf reads both the service's reply and the stored
 * copy. A separate question sends the request for a call, and any successful reply to it counts as
 * true.
 */
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { noticeLinks } from '@/shared/goals/factFinder';
import { fieldsOf, listIn, listOf, neededTextsIn, textsIn, type Fields } from '@/utils/fields';
import { dayText } from '@/utils/storedDates';

/**
 * One shape for all six kinds of mapped investment, so a single card can draw any of them.
 */
const mappedOf = (investment: Fields) =>
  textsIn(investment, [
    'assetImage',
    'fundName',
    'fundPerformance',
    'allocation',
    'folioNumber',
    'investmentTypeShow',
    'monthly',
    'onetime',
  ]);

const plannedOf = (investment: Fields) => textsIn(investment, ['name', 'amount', 'date', 'investmentType']);

/** The plan's figures; those of each year lie in one text, with commas between them. */
const summaryOf = (summary: Fields) =>
  textsIn(summary, [
    'yearStr',
    'yearWiseCostStr',
    'achievedWithFutureGraphData',
    'achievedGraphData',
    'achievability',
    'requiredSip',
    'requiredLumpmSum',
    'shortFallSurplusDivText',
    'shortFallValue',
    'mappedCostSip',
    'mappedCostLumpSum',
    'plannedSip',
    'plannedLumpSum',
  ]);

/**
 * The names of the result must stay those of the input, because a stored goal is read by this
 * function again.
 */
const goalOf = (goal: Fields) => ({
  ...neededTextsIn(goal, ['goalId', 'goalName', 'targetYear', 'futureCost', 'achieved', 'achievedPercent']),
  ...textsIn(goal, ['goalImage', 'clientAgeOnTarget', 'creationDate', 'clientCurrentAge', 'remainYears']),
  summaryData: summaryOf(fieldsOf(goal.summaryData)),
  mutual: listOf(goal.mutual, mappedOf),
  equity: listOf(goal.equity, mappedOf),
  lic: listOf(goal.lic, mappedOf),
  po: listOf(goal.po, mappedOf),
  commodity: listOf(goal.commodity, mappedOf),
  fd: listOf(goal.fd, mappedOf),
  futureInvestmentDataShow: listOf(goal.futureInvestmentDataShow, plannedOf),
});

/**
 * Derived from the readers, so a field added to a list of names above appears in the type too.
 */
export type GoalRecord = ReturnType<typeof goalOf>;
export type GoalMappedInvestment = ReturnType<typeof mappedOf>;
export type GoalPlannedInvestment = ReturnType<typeof plannedOf>;

/** The investor's goals as the distributor has planned them. */
export const myGoals = (): InvestorRecord<GoalRecord[]> => ({
  question: {
    url: API_URLS.goalsList,
    form: { agent_id: getArnIDforAPI(), user_id: getClientIDforAPI() },
    read: ifSet(({ data }) => listIn(data, goalOf)),
    notice: noticeLinks,
  },
  key: keys.myGoals,
  dateKey: keys.lastGoalUpdateDate,
  writeDate: dayText,
  // Stored data is read afresh rather than trusted to have the present shape, as it may have been
  // written before a field was added.
  restore: (stored) => listIn(stored, goalOf),
  isFamilyMoney: true,
});

/**
 * The comparison is strict and ids are read as texts, so a number never matches. A list not yet
 * known gives undefined, just like a goal that isn't in it.
 */
export const goalIn = (goals: GoalRecord[] | undefined, id: unknown) => goals?.find(({ goalId }) => goalId === id);

/** Asks the distributor to call about a first goal. */
export const goalLead = (): Question<true> => ({
  url: API_URLS.contactDistributorForLead,
  form: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() },
  read: ifSet(() => true),
  words: { refused: '' },
});
