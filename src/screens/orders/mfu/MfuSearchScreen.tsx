/*
 * Leads from a member through a fund house to a scheme, and from there to the purchase form. Each
 * choice opens the next: the fund houses appear once there is a client, the filters once there is
 * a house, and the schemes are searched within that house. The list below the fields explains by
 * its content or its empty text which step is due. A scheme that is open for orders is passed on
 * together with the client.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList, Unloaded } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { FormChoice } from '@/components/Choice';
import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAnswer, usePull } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import type { MfuScheme } from '@/shared/invest/mfuSchemes';
import { space } from '@/theme/layout';

import { useWayUp } from '../parts/useWayUp';

import { fundHouses, type FundHouse } from './lists';
import { MfuMemberPicker, useMfuClient, withoutChoice } from './MfuMemberPicker';
import { SchemeRow } from './SchemeRow';
import { SchemeFilters, useSchemeSearch } from './SchemeSearch';

/** Finds a scheme to buy: by its fund house, category and dividend option. */
export function MfuSearchScreen() {
  const chosen = useMfuClient();
  const { client, family } = chosen;
  const houses = useAnswer(fundHouses(), { kept: 'once' });
  const [house, setHouse] = useState<FundHouse>();
  // Before a house is chosen the search gets undefined for its fund code.
  const search = useSchemeSearch(house?.fundCode);
  const { schemes, found } = search;
  const wayUp = useWayUp(found?.length ?? 0, 1.2);

  // The typed text goes at once, while the pull lasts until members, fund houses and categories
  // have all answered.
  const pulled = usePull(() => {
    search.setText('');
    return Promise.all([family.askAgain(), houses.askAgain(), search.categories.askAgain()]);
  });
  // Made anew just when the client changes, so the rows keep the same handler while the investor
  // types or filters.
  const invest = useCallback(
    (scheme: MfuScheme) => {
      // Closed means 'N' for both: a scheme with `purchase` 'N' and `sip` 'Y' still goes on to the
      // form, which then offers SIP alone.
      const isClosed = scheme.purchase === 'N' && scheme.sip === 'N';
      // `passes` gets a message for a closed scheme and undefined for an open one, so the same
      // call both tells the investor and stops the step.
      if (!client || !passes(isClosed ? 'You are not allowed to invest in this scheme.' : undefined)) return;
      void AppNavigator.navigate('MFUAddToCart', { client, scheme });
    },
    [client],
  );
  // The client is looked at first, because a house means nothing without one. Without a client the
  // list shows shapes as long as the family may still come, then stays empty without words. With a
  // client but no house it is an empty list with a hint, not undefined, which would look like
  // loading.
  const listed = () => {
    if (!client) return { items: withoutChoice(family), none: <></> };
    return house
      ? { items: found, none: 'No schemes found.' }
      : { items: [], none: 'Select an AMC to see its schemes.' };
  };
  return (
    <Page title="Purchase and SIP">
      <AnswerList
        {...wayUp.listProps}
        asked={{ ...schemes, ...pulled }}
        {...listed()}
        what="The schemes"
        ListHeaderComponent={
          <View style={styles.head}>
            <MfuMemberPicker {...chosen} />
            {client && (
              <FormCard>
                {houses.isMissing ? (
                  <Unloaded what="The fund houses" asked={houses} />
                ) : (
                  <FormChoice
                    title="Select AMC"
                    placeholderText="Select AMC"
                    showSearchBar
                    options={houses.answer}
                    textOf={({ name }) => name}
                    chosen={house}
                    onChoose={setHouse}
                  />
                )}
                {house && <SchemeFilters search={search} />}
              </FormCard>
            )}
          </View>
        }
        renderItem={({ item }) => <SchemeRow scheme={item} onInvest={invest} />}
      />
      {wayUp.button}
    </Page>
  );
}

const styles = StyleSheet.create({ head: { gap: space.m } });
