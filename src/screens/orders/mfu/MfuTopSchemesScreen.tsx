/*
 * Shows recommended schemes by category and asks for the investor last. The first category counts
 * until another is picked, and the category in force decides which schemes are asked for. Pressing
 * a scheme fetches the members, and their arrival opens a panel over the list. The member picked
 * there goes to the purchase form together with the scheme.
 */
import { useState } from 'react';

import { AnswerList } from '@/components/Answers';
import { ChoicePanel } from '@/components/CustomDropDown';
import { submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';
import { useAnswer, usePull } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { mfuClients, type MfuClient } from '@/shared/invest/mfuClients';

import type { Category } from '../exchanges/exchange';
import { CategoryChips } from '../schemes/CategoryChips';

import { SchemeRow } from './SchemeRow';
import { topCategories, topSchemesIn, type TopScheme } from './topSchemes';

/** What the distributor recommends, by category. Who invests is asked once a scheme is chosen. */
export function MfuTopSchemesScreen() {
  const categories = useAnswer(topCategories(), { kept: 'session' });
  const [picked, setPicked] = useState<Category>();
  // Derived, not stored: the first category takes effect as soon as the categories arrive, without
  // setting state.
  const category = picked ?? categories.answer?.[0];
  const schemes = useAnswer(category && topSchemesIn(category), { kept: 'session' });
  // Scheme and members are kept as one value, so the panel cannot open with members but no scheme,
  // and closing it drops both.
  const [choice, setChoice] = useState<{ scheme: TopScheme; clients: MfuClient[] }>();

  // Picking another category changes the question, which brings its schemes by itself. Picking the
  // present one changes nothing, so the schemes are asked for again by hand.
  const chooseCategory = (next: Category) => {
    if (next.catId === category?.catId) void schemes.askAgain();
    setPicked(next);
  };
  // Dropping the pick returns to the first category, as the renewed list may no longer hold the
  // one picked before.
  const pulled = usePull(() => {
    setPicked(undefined);
    return Promise.all([categories.askAgain(), schemes.askAgain()]);
  });
  // The members are fetched per press, and the page shows itself busy meanwhile. After the wait
  // `isInFront` is asked, so that no panel opens once the investor has gone elsewhere; a failed
  // fetch leaves `clients` empty and opens none either.
  const [invest, isAsking] = useAction(['MFU', 'who invests'], async (scheme: TopScheme, isInFront) => {
    const clients = await submit(mfuClients({ refused: 'Problem in fetching members list' }));
    if (clients && isInFront()) setChoice({ scheme, clients });
  });
  // Without a category the list stands for the categories themselves: undefined while they are
  // awaited, and an empty list once they have come without an entry, which brings up the text for
  // none.
  return (
    <Page title="Invest in Top Schemes" isBusy={isAsking}>
      <AnswerList
        asked={{ ...(category ? schemes : categories), ...pulled }}
        items={category ? schemes.answer : categories.answer && []}
        none="Your distributor has chosen no schemes here yet."
        what="The schemes"
        ListHeaderComponent={
          <>
            {categories.answer && (
              <CategoryChips categories={categories.answer} chosen={category} onChoose={chooseCategory} />
            )}
          </>
        }
        renderItem={({ item }) => <SchemeRow scheme={item} kind="none" onInvest={invest} />}
      />
      {choice && (
        <ChoicePanel
          title="Select Family Member"
          listData={choice.clients.map(({ line }) => line)}
          onSelectOption={(_, place) => {
            // The panel reports a position, not a member. The lines are mapped from `clients` in
            // the same order, so position 1 is the second member; filtering or sorting the lines
            // alone would send the order to the wrong person.
            const client = choice.clients[place];
            if (client) void AppNavigator.navigate('MFUAddToCart', { client, scheme: choice.scheme.MFU });
          }}
          close={() => setChoice(undefined)}
        />
      )}
    </Page>
  );
}
