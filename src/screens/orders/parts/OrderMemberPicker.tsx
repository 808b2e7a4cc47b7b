import { useState } from 'react';

import { Unloaded } from '@/components/Answers';
import { CardChoice } from '@/components/Choice';
import { useAnswer, type Asked } from '@/session/answers';
import type { Member } from '@/shared/invest/members';

import type { Exchange } from '../exchanges/exchange';

export interface ChosenMember {
  asked: Asked<Member[]>;
  member: Member | undefined;
  choose: (member: Member) => void;
}

/** For whom an order is to be: the first member until the investor chooses another. */
export function useMember(exchange: Exchange, preset?: Member): ChosenMember {
  const asked = useAnswer(exchange.members(), { kept: exchange.keepsMembers ? 'once' : 'session' });
  const [chosen, choose] = useState(preset);
  return { asked, member: chosen ?? asked.answer?.[0], choose };
}

/** Who orders under several codes is one person here. */
export const firstOfEach = <Item extends { clientId: string }>(items: readonly Item[] = []) =>
  items.filter(({ clientId }, place) => items.findIndex((item) => item.clientId === clientId) === place);

interface Props<Item> {
  asked: Asked<Item[]>;
  member: Item | undefined;
  choose: (member: Item) => void;
  textOf?: (member: Item) => string;
}

export const OrderMemberPicker = <Item extends { line: string }>({
  asked,
  member,
  choose,
  textOf = ({ line }) => line,
}: Props<Item>) =>
  asked.isMissing ? (
    <Unloaded what="Your family’s members" asked={asked} />
  ) : (
    <CardChoice
      title="Select Family Member"
      placeholderText="Select Family Member"
      options={asked.answer}
      textOf={textOf}
      chosen={member}
      onChoose={choose}
    />
  );
