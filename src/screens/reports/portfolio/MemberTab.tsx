import type { ComponentType, ReactNode } from 'react';

import type { Question } from '@/api/questions';
import { AnswerList } from '@/components/Answers';
import { FilterCard } from '@/components/Choice';
import { refresh, useFamilyAnswer } from '@/session/investorRecord';
import { MemberPicker } from '@/shared/family/MemberPicker';
import { familyMembers, type FamilyMember, type MemberId } from '@/shared/family/members';

import { useMemberChoice } from './useMemberChoice';

const none: never[] = [];

interface Props<Row> {
  /** A tab asks for nothing until it is seen. */
  isShown: boolean;
  questionFor: (member: MemberId) => Question<Row[]>;
  /** One of them. */
  row: ComponentType<{ item: Row }>;
  /** Narrows what the platform sent. */
  filter?: (rows: Row[]) => Row[];
  /** Hears when the investor asks for other rows, or for the same ones anew. */
  onAsk?: () => void;
  /** Said when the member has nothing of the kind. */
  nothing: string;
  /** What the tab lists, as the start of a sentence. */
  what: string;
  /** Other choices, before that of the member. */
  children?: (askAgain: () => void) => ReactNode;
}

/** What one member of the family has of something. */
export function MemberTab<Row>({
  isShown,
  questionFor,
  row: RowCard,
  filter = (rows) => rows,
  onAsk,
  nothing,
  what,
  children,
}: Props<Row>) {
  const { family, member, setMember } = useMemberChoice(isShown);
  const answer = useFamilyAnswer(member && questionFor(member.ID), isShown);
  // Before anybody can be chosen, what is on its way or missing is the family; only without members there is nothing.
  const asked = member ? answer : { ...family, answer: family.answer?.length === 0 ? none : undefined };
  const pull = () => {
    if (member) void refresh(familyMembers());
    onAsk?.();
    asked.pull();
  };
  const choose = (chosen: FamilyMember) => {
    setMember(chosen);
    onAsk?.();
  };
  return (
    <AnswerList
      asked={{ ...asked, pull }}
      items={asked.answer && filter(asked.answer)}
      renderItem={({ item }) => <RowCard item={item} />}
      none={nothing}
      what={what}
      shapes={isShown ? undefined : <></>}
      ListHeaderComponent={
        <FilterCard>
          {children?.(asked.askAgain)}
          <MemberPicker members={family.answer} member={member} onChoose={choose} />
        </FilterCard>
      }
    />
  );
}
