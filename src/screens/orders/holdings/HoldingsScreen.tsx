import { useEffect } from 'react';

import { AnswerList } from '@/components/Answers';
import { passes, submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { fetchBSEMOHMaster } from '@/shared/invest/holdingModes';
import { useReturn } from '@/session/useReturn';
import type { Scheme } from '@/shared/invest/schemes';

import type { Exchange, Exit } from '../exchanges/exchange';
import { OrderMemberPicker, useMember } from '../parts/OrderMemberPicker';

import { HoldingCard } from './HoldingCard';

/** What a member holds, each with the way to its order form. */
export function HoldingsScreen({ exchange, exit }: { exchange: Exchange; exit: Exit }) {
  const chosen = useMember(exchange);
  const { member, asked: family } = chosen;
  const question = member && exchange.holdings(member);
  const holdings = useAnswer(question, { kept: 'session', asks: false });
  // Orders change them, so whoever comes back from one sees them anew.
  useReturn(() => void holdings.askAgain(), { again: member?.line });
  useEffect(() => void fetchBSEMOHMaster(), []);

  const [open, isOpening] = useAction([exchange.name, exit.form], async (holding: Scheme, isInFront) => {
    const held = { holding, member: member! };
    if (!passes(exit.fault?.(held))) return;
    if (exit.permission && !(await submit(exit.permission(held)))) return;
    if (isInFront()) await AppNavigator.navigate(exit.form, held);
  });

  const asked = question ? holdings : { ...family, answer: family.answer && [] };
  return (
    <Page title={exit.title} isBusy={isOpening}>
      <AnswerList
        asked={asked}
        items={asked.answer}
        none="No schemes available."
        what="The holdings"
        ListHeaderComponent={<OrderMemberPicker {...chosen} />}
        renderItem={({ item }) => (
          <HoldingCard holding={item} action={{ text: exit.action, onPress: () => open(item) }} />
        )}
      />
    </Page>
  );
}
