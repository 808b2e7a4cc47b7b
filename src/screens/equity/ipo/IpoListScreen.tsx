import { AnswerList } from '@/components/Answers';
import { showAlert } from '@/components/messages';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { useFresh, useReturn } from '@/session/useReturn';
import { equityClient, isTrader } from '@/shared/partners/equity';

import { endpoints } from '../questions';
import { useCancel } from '../useCancel';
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
  const client = useAnswer(equityClient(), { kept: 'once' });
  const isCustomer = isTrader(client.answer);
  const issues = useFresh(ipoIssues());
  const bids = useAnswer(ipoBids(), { kept: 'session', asks: false });
  useReturn(() => void (isCustomer && bids.askAgain()), { again: String(isCustomer) });
  const [apply] = useBidding('card');
  const [cancel, isCancelling] = useCancel({
    what: 'IPO',
    url: endpoints.cancelIpoOrder,
    fieldsOf: ({ symbol, reference }: Bid) => ({ symbol, bidReferenceNumber: reference }),
    onDone: (message) => showAlert({ title: 'Message', message }),
    reload: () => Promise.all([bids.askAgain(), issues.askAgain()]),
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
      asked={client.answer ? bids : client}
      // Who is no customer yet has none, as far as anybody has asked.
      items={bids.answer ?? (client.answer && !isCustomer ? [] : undefined)}
      keyExtractor={({ reference }, place) => `${reference} ${place}`}
      renderItem={({ item }) => <BidCard bid={item} isCancelling={isCancelling} onCancel={cancel} />}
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
