import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Question } from '@/api/questions';
import { AnswerList } from '@/components/Answers';
import { useFresh } from '@/session/useReturn';
import type { Member } from '@/shared/invest/members';

import type { ChosenMember } from '../parts/OrderMemberPicker';

interface Props<Item> {
  chosen: ChosenMember;
  /** Where the member is chosen. */
  picker: ReactElement;
  questionFor: (member: Member) => Question<Item[]>;
  what: string;
  card: (item: Item, member: Member) => ReactElement;
}

/** What the exchange has on record of one member. Its own pages change that, so whoever comes back sees it anew. */
export function MemberRecords<Item>({ chosen, picker, questionFor, what, card }: Props<Item>) {
  const { member, asked: family } = chosen;
  const records = useFresh(member && questionFor(member), { fromOutside: true, again: member?.line });
  const asked = member ? records : { ...family, answer: family.answer && [] };
  return (
    <AnswerList
      asked={asked}
      items={asked.answer}
      none="No Records Found."
      what={what}
      ListHeaderComponent={picker}
      ListFooterComponent={<View style={styles.end} />}
      renderItem={({ item }) => card(item, member!)}
    />
  );
}

const styles = StyleSheet.create({
  // A button may float over the list's end.
  end: { height: 48 },
});
