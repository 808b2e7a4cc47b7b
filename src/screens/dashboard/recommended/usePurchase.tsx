import { useState } from 'react';

import { ChoicePanel } from '@/components/CustomDropDown';
import { passes } from '@/components/messages';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { getExchangeFromLoginData, type LoginExchange } from '@/session/sessionStore';
import { ExchangeChooser } from '@/shared/invest/ExchangeChooser';
import type { RecommendedScheme } from '@/shared/invest/recommended';
import { findMfu, mfuStatus } from '@/shared/invest/waysToInvest';
import { checkPapers, checkRegistration } from '@/shared/onboarding/gate';

import { investorsIn, isMapped, type Investor, type Way } from './investors';

interface Start {
  scheme: RecommendedScheme;
  /** What the investor has chosen, where there is a choice. */
  way?: Way | LoginExchange;
}

/** From a recommended scheme to its order form: through which exchange, and for whom. */
export function usePurchase() {
  const exchange = getExchangeFromLoginData();
  const mfu = useAnswer(mfuStatus(), { kept: 'session' });
  const [choosing, setChoosing] = useState<RecommendedScheme>();
  const [investors, setInvestors] = useState<Investor[]>();

  const [start, isStarting] = useAction(
    ['recommended funds', 'invest'],
    async ({ scheme, way: chosen }: Start, isInFront) => {
      if (!chosen) {
        if (!(await checkPapers('recommended', isInFront))) return;
        const status = await findMfu(mfu.answer);
        if (status && isInFront()) setChoosing(scheme);
        // Without an answer the investor has heard why.
        if (status || (status === undefined && !exchange)) return;
      }
      const way = chosen ?? exchange;
      if (way === 'ICEX' || way === '') {
        passes({ title: 'Message', alert: 'No exchange is assigned by MFD.' });
        return;
      }
      if (way !== 'MFU' && !(await checkRegistration(way, 'recommended', isInFront))) return;
      if (!isMapped(scheme, way)) return;
      setChoosing(undefined);
      const found = await investorsIn(scheme, way);
      const hasSome = found && passes(found.length ? undefined : 'Nobody of your family can order this way yet.');
      if (hasSome && isInFront()) setInvestors(found);
    },
  );
  const invest = (scheme: RecommendedScheme) => start({ scheme });
  const choose = (way: Start['way']) => () => {
    if (choosing) start({ scheme: choosing, way });
  };
  const choice = (
    <>
      {choosing && (
        <ExchangeChooser onClose={() => setChoosing(undefined)} onExchange={choose(exchange)} onMFU={choose('MFU')} />
      )}
      {investors && (
        <ChoicePanel
          title="Select Family Member"
          listData={investors.map(({ line }) => line)}
          onSelectOption={(_, place) => void investors[place]?.order()}
          close={() => setInvestors(undefined)}
        />
      )}
    </>
  );
  return { invest, isStarting, choice };
}
