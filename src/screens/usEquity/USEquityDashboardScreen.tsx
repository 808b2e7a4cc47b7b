import { useState } from 'react';

import { CardShapes, Unloaded } from '@/components/Answers';
import { submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { usEquityopenURLsInBrowser } from '@/config/tables/partners';
import { useAction } from '@/session/actions';
import { useAnswer, usePull } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { useReturn } from '@/session/useReturn';

import { brokerPage, investorAccounts, investorStage } from './accounts';
import { USEquityAccounts } from './USEquityAccounts';
import { USEquityLanding } from './USEquityLanding';

declare module '@/session/routes' {
  interface RouteParams {
    /** A set `status` means that the broker knows the investor. */
    USEquityDashboard: { status?: unknown } | undefined;
  }
}

/** Shares of the United States, which an outside broker holds. */
export function USEquityDashboardScreen() {
  const { status } = useParams('USEquityDashboard');
  const [isEnrolled, setIsEnrolled] = useState(Boolean(status));
  const stage = useAnswer(investorStage(), { kept: 'session', asks: isEnrolled });
  const accounts = useAnswer(investorAccounts());
  // What happened on the broker's pages shows when the investor comes back from them.
  const askAgain = () => Promise.all([stage.askAgain(), accounts.askAgain()]);
  useReturn(() => isEnrolled && void askAgain());
  const pulled = usePull(askAgain);

  const [openBroker, isOpening] = useAction(['open the US broker'], async (_, isInFront) => {
    const url = await submit(brokerPage());
    if (!url || !isInFront()) return;
    setIsEnrolled(true);
    const page = { title: 'US Equity', url, openURLsInBrowser: usEquityopenURLsInBrowser };
    await AppNavigator.navigate('WebView', page);
  });

  const content = () => {
    if (!isEnrolled) return <USEquityLanding step="optIn" getStarted={openBroker} />;
    if (stage.isMissing) return <Unloaded what="Your account" asked={stage} />;
    if (stage.answer === undefined) return <CardShapes count={2} />;
    if (stage.answer < 1) return <USEquityLanding step="identity" getStarted={openBroker} />;
    return <USEquityAccounts accounts={{ ...accounts, ...pulled }} openBroker={openBroker} />;
  };
  return (
    <Page title="US Equities" isBusy={isOpening}>
      {content()}
    </Page>
  );
}
