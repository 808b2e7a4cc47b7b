import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Asked } from '@/session/answers';
import type { Change } from '@/session/draft';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { CustomButton } from '../buttons';
import { FaultArea, useChecks } from '../FieldFault';
import { FormScroll } from '../FormScroll';
import { showToast } from '../messages';
import { refreshView } from '../refreshView';
import { Text } from '../Text';

import { FormRow, type OwnViewProps } from './FormRow';
import { checksOf, isShown, type FormPageRules } from './page';

interface Props<Form> {
  page: FormPageRules<Form>;
  form: Form;
  change: Change<Form>;
  /** Every check has passed. Without it there is nothing to go on with yet. */
  onNext?: () => void;
  /** What the button says. */
  next?: string;
  /** Another way back than the titles of the pages. */
  onPrevious?: () => void;
  /** What a long press on the buttons tells. */
  tips?: { next: string; previous: string };
  /** Says in a sentence what is asked here and what for. */
  lead?: string;
  /** What the rows' choices come from: pulled down, the page asks for it anew. */
  lists?: readonly Pick<Asked<unknown>, 'isPulled' | 'isMissing' | 'pull'>[];
  views?: Readonly<Record<string, ComponentType<OwnViewProps<Form>>>>;
}

const noViews = {};

/** A page of a form with its button. What is wrong is said where it is wrong. */
export function FormPage<Form extends object>({
  page,
  form,
  change,
  onNext,
  next: nextText = 'Next',
  onPrevious,
  tips,
  lead,
  lists = [],
  views = noViews,
}: Props<Form>) {
  const { told, pass } = useChecks(checksOf(page, form));
  const askAgain = () => lists.forEach((list) => list.pull());

  return (
    <FormScroll
      contentContainerStyle={styles.page}
      refreshControl={
        lists.length
          ? refreshView({ refreshing: lists.some(({ isPulled }) => isPulled), onRefresh: askAgain })
          : undefined
      }
    >
      <FaultArea value={told}>
        {!!lead && (
          <Text look="body" tone="quiet" style={styles.lead}>
            {lead}
          </Text>
        )}
        {lists.some(({ isMissing }) => isMissing) && (
          <View style={styles.missing} role="status">
            <Text look="body" style={styles.words}>
              Some of the choices could not be loaded.
            </Text>
            <CustomButton look="quiet" text="Try Again" onPress={askAgain} />
          </View>
        )}
        {page.rows.map((row, index) => isShown(row, form) && <FormRow key={index} {...{ row, form, change, views }} />)}
        <View style={styles.ways}>
          {onPrevious && (
            <CustomButton
              look="quiet"
              text="Previous"
              buttonStyle={styles.way}
              onPress={onPrevious}
              onLongPress={tips && (() => showToast(tips.previous))}
            />
          )}
          {onNext && (
            <CustomButton
              text={nextText}
              buttonStyle={styles.way}
              onPress={() => pass() && onNext()}
              onLongPress={tips && (() => showToast(tips.next))}
            />
          )}
        </View>
      </FaultArea>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: pageMargin, paddingVertical: space.l, backgroundColor: ground.color },
  lead: { marginBottom: space.s },
  missing: { flexDirection: 'row', alignItems: 'center', gap: space.m, marginTop: space.m },
  words: { flex: 1 },
  ways: { flexDirection: 'row', gap: space.m, marginVertical: space.xl },
  way: { flex: 1 },
});
