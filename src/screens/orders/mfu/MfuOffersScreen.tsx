/*
 * Lists the new fund offers below a picker for the member who buys. Pressing an offer joins it
 * with the present member and passes both to the order form.
 */
import { AnswerList } from '@/components/Answers';
import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAnswer, usePull } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';

import { MfuMemberPicker, useMfuClient } from './MfuMemberPicker';
import { OfferCard } from './OfferCard';
import { offers, type MfuOffer } from './offers';

/** New fund offers, and the member for whom one is bought. */
export function MfuOffersScreen() {
  const chosen = useMfuClient();
  const { client, family } = chosen;
  const asked = useAnswer(offers(), { kept: 'session' });
  // A pull renews family and offers together and ends when both have answered.
  const pulled = usePull(() => Promise.all([family.askAgain(), asked.askAgain()]));
  // No client is known until the family has answered, so a press before that gives a message
  // instead of opening a form without a buyer.
  const buy = (offer: MfuOffer) => {
    if (client) void AppNavigator.navigate('buyNFOAddToCart', { client, offer });
    else passes('Please select Client first');
  };
  return (
    <Page title="Buy NFO">
      <AnswerList
        asked={{ ...asked, ...pulled }}
        items={asked.answer}
        none="No new fund is on offer at present."
        what="The new funds"
        ListHeaderComponent={<MfuMemberPicker {...chosen} />}
        renderItem={({ item: offer }) => <OfferCard offer={offer} onBuy={() => buy(offer)} />}
      />
    </Page>
  );
}
