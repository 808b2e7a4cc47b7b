import { AnswerList } from '@/components/Answers';
import { showAlert, submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { ifTrue } from '@/api/questions';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { useFresh, useReturn } from '@/session/useReturn';
import { equityClient, isTrader } from '@/shared/partners/equity';
import { messageOf } from '@/utils/fields';

import { confirmCancel } from '../confirmCancel';
import { endpoints, own } from '../questions';
import { useTab } from '../useTab';

import { BidCard } from './BidCard';
import { useBidding } from './bidding';
import { IssueCard } from './IssueCard';
import { closedIssues, currentIssues, ipoBids, ipoIssues, type Bid, type Issue } from './issues';

declare module '@/session/routes' {
  interface RouteParams {
    /** Which page: current issues, closed ones or the investor's bids. */
    IPOList: { screen?: number } | undefined;
  }
}

const none = 'No IPOs to show.';

/** What can be bid for, what could be, and what the investor has bid for. */
export function IpoListScreen() {
  const [index, setIndex] = useTab(useParams('IPOList'));
  const isCustomer = isTrader(useAnswer(equityClient(), { kept: 'once' }).answer);
  const issues = useFresh(ipoIssues());
  const bids = useAnswer(ipoBids(), { kept: 'session', asks: false });
  useReturn(() => void (isCustomer && bids.askAgain()), { again: String(isCustomer) });
  const [apply] = useBidding('card');
  const [cancel, isCancelling] = useAction(['equity', 'cancel bid'], async ({ symbol, reference }: Bid) => {
    const cancellation = own(endpoints.cancelIpoOrder, () => '', { symbol, bidReferenceNumber: reference });
    const message = await submit({ ...cancellation, read: ifTrue(messageOf) });
    if (message === undefined) return;
    showAlert({ title: 'Message', message });
    await Promise.all([bids.askAgain(), issues.askAgain()]);
  });

  const listOf = (choose: (all: readonly Issue[]) => Issue[]) => (
    <AnswerList
      asked={issues}
      items={issues.answer && choose(issues.answer)}
      keyExtractor={({ symbol }, place) => `${symbol} ${place}`}
      renderItem={({ item }) => <IssueCard issue={item} onApply={apply} />}
      none={none}
      what="The IPOs"
    />
  );
  const listOfBids = () => (
    <AnswerList
      asked={bids}
      // Who is no customer yet has none, as far as anybody has asked.
      items={bids.answer ?? (isCustomer ? undefined : [])}
      keyExtractor={({ reference }, place) => `${reference} ${place}`}
      renderItem={({ item }) => (
        <BidCard bid={item} isCancelling={isCancelling} onCancel={(bid) => confirmCancel(() => cancel(bid))} />
      )}
      extraData={isCancelling}
      none={none}
      what="Your bids"
    />
  );
  return (
    <Page title="Invest in IPO's">
      <TabbedPages
        label="IPOs"
        index={index}
        onIndexChange={setIndex}
        pages={[
          { title: 'Current & Upcoming', page: () => listOf(currentIssues) },
          { title: 'Closed', page: () => listOf(closedIssues) },
          { title: 'Applied IPO', page: listOfBids },
        ]}
      />
    </Page>
  );
}
