/*
 * Runs both steps of a switch or STP on one screen, without navigating between them. As long as
 * `target` is unset it lists the schemes of the holding's fund house; a fitting choice sets
 * `target`, and `MoveForm` takes the list's place. Clearing the target brings the list back. The
 * draft is kept up here so that it outlives the form.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { FormCard } from '@/components/Card';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { useParams } from '@/session/navigator';
import type { MfuScheme } from '@/shared/invest/mfuSchemes';
import { space } from '@/theme/layout';

import { useWayUp } from '../parts/useWayUp';

import { mfuCartButton } from './cartButton';
import { MfuHoldingCard } from './MfuHoldingCard';
import { MfuMember } from './MfuMember';
import { firstDraft, MoveForm } from './MoveForm';
import { SchemeRow } from './SchemeRow';
import { SchemeFilters, useSchemeSearch } from './SchemeSearch';
import { isSame, waysInto, type MoveWays } from './target';

interface Target {
  scheme: MfuScheme;
  ways: MoveWays;
  /** The dividend option under which it was found. */
  option: string;
}

/** Moves a holding into another scheme of its fund house: first the target is chosen, then how much. */
export function MfuMoveScreen() {
  const { client, holding } = useParams('MFUSwitchAndStpAddToCart');
  // The search is bound to the holding's fund house, so no scheme of another house can be offered
  // as a target.
  const search = useSchemeSearch(holding.fundCode);
  const { schemes, code, setText } = search;
  // The holding's own scheme is no target. Before the search has an answer `found` stays undefined
  // instead of becoming an empty list, which would read as "No schemes found."
  const found = search.found?.filter((scheme) => !isSame(scheme, holding));
  const wayUp = useWayUp(found?.length ?? 0, 1.2);
  const [target, setTarget] = useState<Target>();
  // The initialiser is a function, so the first draft is made from the holding once and later
  // renders leave the investor's entries alone.
  const [draft, setDraft] = useState(() => firstDraft(holding));

  const choose = useCallback(
    (scheme: MfuScheme) => {
      // The search text is emptied even when the scheme then proves unfit. Without `ways` no
      // target is set and the list stays; the notice goes to the toast in both cases.
      setText('');
      const { ways, notice } = waysInto(holding, scheme);
      showToast(notice);
      if (ways) setTarget({ scheme, ways, option: code });
    },
    [holding, code, setText],
  );
  // The same member and holding head both steps: as part of the list's header, and as the children
  // of the form.
  const source = (
    <>
      <MfuMember client={client} />
      <MfuHoldingCard holding={holding} />
    </>
  );
  if (target) {
    // A change gets the latest draft and returns just the fields that differ: `{ folio: next }`
    // replaces the folio and leaves quantity, amount and plan as they were.
    return (
      <MoveForm
        client={client}
        holding={holding}
        target={target}
        draft={draft}
        change={(change) => setDraft((present) => ({ ...present, ...change(present) }))}
        onClear={() => setTarget(undefined)}
      >
        {source}
      </MoveForm>
    );
  }
  return (
    <Page title="Switch & STP" {...mfuCartButton()}>
      <AnswerList
        {...wayUp.listProps}
        asked={schemes}
        items={found}
        none="No schemes found."
        what="The schemes"
        ListHeaderComponent={
          <View style={styles.head}>
            {source}
            <FormCard>
              <SchemeFilters search={search} />
            </FormCard>
          </View>
        }
        renderItem={({ item }) => <SchemeRow scheme={item} onInvest={choose} />}
      />
      {wayUp.button}
    </Page>
  );
}

const styles = StyleSheet.create({ head: { gap: space.l, paddingBottom: space.xs } });
