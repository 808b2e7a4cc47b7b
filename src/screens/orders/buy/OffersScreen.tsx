import { AnswerList } from '@/components/Answers';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { SchemeCard } from '@/shared/invest/SchemeCard';

import type { TwinExchange } from '../exchanges/exchange';
import { OrderMemberPicker, useMember } from '../parts/OrderMemberPicker';

import { OfferFigures } from './OfferFigures';

/** New fund offers, as they are open to one member. */
export function OffersScreen({ exchange }: { exchange: TwinExchange }) {
  const chosen = useMember(exchange);
  const { member, asked: family } = chosen;
  const question = member?.memberId ? exchange.newOffers.openTo(member) : undefined;
  const offers = useAnswer(question, { kept: 'session' });
  const asked = question ? offers : { ...family, answer: family.answer && [] };
  return (
    <Page title="Buy NFO">
      <AnswerList
        asked={asked}
        items={asked.answer}
        none="No new fund is on offer at present."
        what="The new funds"
        ListHeaderComponent={<OrderMemberPicker {...chosen} />}
        renderItem={({ item: scheme }) => (
          <SchemeCard
            scheme={scheme}
            isNewOffer
            action={{
              text: 'Buy',
              onPress: () => void AppNavigator.navigate(exchange.routes.offer, { scheme, member: member! }),
            }}
          >
            <OfferFigures scheme={scheme} />
          </SchemeCard>
        )}
      />
    </Page>
  );
}
