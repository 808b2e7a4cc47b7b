/*
 * Lists the investor's goals and leads on to the details of one, either by a press or because the
 * route named a goal. A named goal is looked up in the kept list; once it is found and the screen
 * is in front, it is opened and the parameter cleared. Without goals, the screen offers links and
 * a button that asks the distributor to make contact.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { showAlert } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';
import { fetchAnswer, useAnswer } from '@/session/answers';
import { refreshBy, useRecord } from '@/session/investorRecord';
import { AppNavigator, useParams } from '@/session/navigator';
import { useReturn } from '@/session/useReturn';
import { factFinderLinks } from '@/shared/goals/factFinder';
import { NoGoals } from '@/shared/goals/NoGoals';
import { space } from '@/theme/layout';

import { AgeLine } from '../parts/VersionLine';

import { GoalItem } from './GoalItem';
import { goalIn, goalLead, myGoals, type GoalRecord } from './goals';

declare module '@/session/routes' {
  interface RouteParams {
    /**
     * The id may come as a number or a text, and the tracker may be opened with no parameters at
     * all.
     */
    GoalTracker: { goalId?: string | number } | undefined;
  }
}

/**
 * Shared by a press on a row and by the goal named in the route.
 */
const openGoal = (goal: GoalRecord) => AppNavigator.navigate('GoalDetails', { goal });

/** The goals of this investor. A goal that was asked for and is not among those known is worth another request. */
function useGoals(wanted?: string) {
  const goals = useRecord(myGoals(), () => refreshBy(myGoals(), 'whenDue'));
  // Stays false while no goals are known or the list is empty. With goals '3' and '5' known, a
  // wanted '7' makes it true.
  const isUnknown = Boolean(wanted && goals.answer?.length && !goalIn(goals.answer, wanted));
  useReturn(() => void refreshBy(myGoals(), isUnknown ? 'whenDue' : 'daily'));
  return goals;
}

/** Opens the goal with which the tracker was called, once. */
function useWantedGoal(goal: GoalRecord | undefined) {
  const navigation = useNavigation<{ setParams: (params: { goalId: undefined }) => void }>();
  const isInFront = useIsFocused();
  useEffect(() => {
    // The goal may turn up only after a refresh, so the effect waits for it, and for the screen to
    // be in front.
    if (!goal || !isInFront) return;
    // Cleared before leaving; otherwise coming back from the details would bring the screen to the
    // front and open the same goal again.
    navigation.setParams({ goalId: undefined });
    void openGoal(goal);
  }, [goal, isInFront, navigation]);
}

/** How to come to a first goal. The distributor is asked once. */
function FirstGoal({ contact, isContacted }: { contact: () => void; isContacted: boolean }) {
  const links = useRecord(factFinderLinks());
  return (
    <View style={styles.first}>
      <NoGoals links={links.answer} />
      {!isContacted && <CustomButton text="Contact Us" buttonStyle={styles.button} onPress={contact} />}
    </View>
  );
}

export function GoalTrackerScreen() {
  const { goalId } = useParams('GoalTracker');
  // goalIn compares strictly with a text id, so 12 must become '12'. Undefined is kept apart, as
  // String would turn it into the word 'undefined'.
  const wanted = goalId === undefined ? undefined : String(goalId);
  const goals = useGoals(wanted);
  useWantedGoal(wanted ? goalIn(goals.answer, wanted) : undefined);
  // Only watched here; the request itself goes out from contactDistributor. Once the answer is
  // true, the Contact Us button is gone.
  const lead = useAnswer(goalLead(), { kept: 'session', asks: false });

  const [contactDistributor, isContacting] = useAction(['goal lead'], async (_, isInFront) => {
    const isSent = await fetchAnswer(goalLead());
    if (isSent) {
      showAlert({
        title: 'Message',
        message: 'Request has been received, Your advisor will contact you very soon.',
      });
    }
    // Goes on to the contact page whether or not the request succeeded, but not if the investor
    // has left this screen while waiting.
    if (isInFront()) void AppNavigator.navigate('ContactUs');
  });

  return (
    <Page title="Goal Tracker" isBusy={isContacting}>
      <AnswerList
        asked={goals}
        items={goals.answer}
        renderItem={({ item, index }) => (
          <GoalItem goal={item} isLast={index === goals.answer!.length - 1} onGoalSelect={openGoal} />
        )}
        none={<FirstGoal contact={contactDistributor} isContacted={lead.answer === true} />}
        what="Your goals"
      />
      <AgeLine report={goals} />
    </Page>
  );
}

const styles = StyleSheet.create({
  first: { flexGrow: 1, justifyContent: 'center', gap: space.l },
  button: { alignSelf: 'stretch' },
});
