import { useState } from 'react';

import { Unloaded } from '@/components/Answers';
import { Choice } from '@/components/Choice';
import { useAnswer, type Asked } from '@/session/answers';
import type { Member } from '@/shared/invest/members';

import type { Exchange } from '../exchanges/exchange';

export interface ChosenMember {
  asked: Asked<Member[]>;
  member: Member | undefined;
  choose: (member: Member) => void;
}

/** For whom an order is to be: the first member until the investor chooses another. */
export function useMember(exchange: Exchange): ChosenMember {
  const asked = useAnswer(exchange.members(), { kept: 'once' });
  const [chosen, choose] = useState<Member>();
  return { asked, member: chosen ?? asked.answer?.[0], choose };
}

export const MemberPicker = ({ asked, member, choose }: ChosenMember) =>
  asked.isMissing ? (
    <Unloaded what="Your family’s members" asked={asked} />
  ) : (
    <Choice
      title="Select Family Member"
      placeholderText="Select Family Member"
      options={asked.answer}
      textOf={({ line }) => line}
      chosen={member}
      onChoose={choose}
    />
  );
