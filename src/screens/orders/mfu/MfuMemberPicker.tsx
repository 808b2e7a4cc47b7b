import { useState } from 'react';

import { useAnswer, type Asked } from '@/session/answers';
import { mfuClients, type MfuClient } from '@/shared/invest/mfuClients';

import { OrderMemberPicker } from '../parts/OrderMemberPicker';

export interface ChosenClient {
  family: Asked<MfuClient[]>;
  client: MfuClient | undefined;
  choose: (client: MfuClient) => void;
}

/** For whom an order is to be: the first member until the investor chooses another. */
export function useMfuClient(): ChosenClient {
  const family = useAnswer(mfuClients(), { kept: 'session' });
  const [chosen, choose] = useState<MfuClient>();
  return { family, client: chosen ?? family.answer?.[0], choose };
}

export const MfuMemberPicker = ({ family, client, choose }: ChosenClient) => (
  <OrderMemberPicker asked={family} member={client} choose={choose} />
);

/** What a list shows as long as nobody, or nothing, is chosen for it: shapes, until it is plain that none comes. */
export const withoutChoice = ({ answer, isMissing }: Asked<unknown>) => (answer || isMissing ? [] : undefined);
