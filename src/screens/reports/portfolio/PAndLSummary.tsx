import { useState } from 'react';

import { AnswerScroll } from '@/components/Answers';
import { FilterCard, FilterPart } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { useFamilyAnswer } from '@/session/investorRecord';
import { useToday } from '@/session/useToday';
import { MemberPicker } from '@/shared/family/MemberPicker';
import type { FamilyMember } from '@/shared/family/members';
import type { Day } from '@/utils/dates';

import { pAndLSummaryOf } from './pAndL';
import { PAndLStatement } from './PAndLStatement';
import { useMemberChoice } from './useMemberChoice';

/** A member's profit and loss up to a day of the investor's choice. */
export function PAndLSummary({ isShown }: { isShown: boolean }) {
  const { family, member, setMember } = useMemberChoice(isShown);
  // Whom the tab was first opened for: who joins the family later is there at the next opening.
  const [members, setMembers] = useState<FamilyMember[]>();
  if (member && !members) setMembers(family.answer);
  const today = useToday();
  const [picked, setPicked] = useState<Day>();
  const day = picked ?? today;
  const summary = useFamilyAnswer(member && pAndLSummaryOf(member.ID, day), isShown);
  const asked = member ? summary : { ...family, answer: undefined };

  return (
    <AnswerScroll
      asked={asked}
      what="The profit and loss"
      shapes={isShown && family.answer?.length !== 0 ? <PAndLStatement /> : <></>}
      header={
        <FilterCard>
          <MemberPicker members={members} member={member} onChoose={setMember} />
          <FilterPart>
            <DateField
              isPlain
              header="Valuation Date"
              placeHolder="Valuation Date"
              day={day}
              maximumDate={today}
              onDateChange={setPicked}
            />
          </FilterPart>
        </FilterCard>
      }
    >
      {(figures) => <PAndLStatement figures={figures} />}
    </AnswerScroll>
  );
}
