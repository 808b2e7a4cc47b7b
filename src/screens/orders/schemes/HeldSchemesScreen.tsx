import { useEffect } from 'react';

import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { fetchBSEMOHMaster, holdingModeFault } from '@/shared/invest/holdingModes';
import { MemberCard } from '@/shared/invest/MemberCard';
import type { Scheme } from '@/shared/invest/schemes';

import type { Exchange } from '../exchanges/exchange';

import { SchemeList } from './SchemeList';

/** More of what the member holds already. */
export function HeldSchemesScreen({ exchange }: { exchange: Exchange }) {
  const { routes, matchesHoldingModes } = exchange;
  const { member } = useParams(routes.heldSchemes);
  const schemes = useAnswer(exchange.schemes.heldBy(member), { kept: 'session' });
  useEffect(() => void fetchBSEMOHMaster(), []);

  const buy = (scheme: Scheme) => {
    if (matchesHoldingModes && !passes(holdingModeFault(member.moh, scheme.holdingNature))) return;
    void AppNavigator.navigate(routes.purchase, { scheme, member, isFrom: 'existing' });
  };
  return (
    <Page title="Invest in Existing Scheme">
      <SchemeList
        asked={schemes}
        areHeld
        onBuy={buy}
        none={`${member.clientName} holds no schemes yet.`}
        head={<MemberCard member={member} onPress={() => void AppNavigator.navigate(routes.member)} />}
      />
    </Page>
  );
}
