import { useEffect, useState } from 'react';

import { Page } from '@/components/Page';
import { TabbedPages, type TabbedPage } from '@/components/TabbedPages';
import { familyHead, portfoliTabNames as titles } from '@/config/tables/reports';
import { analyticsEvents, analyticsLogEvent, eventIds } from '@/session/analytics';
import { useReport } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { familyMembers } from '@/shared/family/members';
import { capitalize } from '@/utils/text';

import { LiveSIPTab } from './LiveSIPTab';
import { MFReport } from './MFReport';
import { PAndLSummary } from './PAndLSummary';
import { TransactionsTab } from './TransactionsTab';
import { UpcomingEventsTab } from './UpcomingEventsTab';
import { WealthReportTab } from './WealthReportTab';

const tabs: (TabbedPage & { event: keyof typeof analyticsEvents })[] = [
  { title: titles.MFReports, event: 'mf_report', page: () => <MFReport /> },
  { title: titles.WealthReports, event: 'wealth_report', page: (isShown) => <WealthReportTab isShown={isShown} /> },
  { title: titles.LiveSIP, event: 'live_sip', page: (isShown) => <LiveSIPTab isShown={isShown} /> },
  { title: titles.MFPAndL, event: 'p_and_l_summary', page: (isShown) => <PAndLSummary isShown={isShown} /> },
  {
    title: titles.Transactions,
    event: 'transactions_portfolio',
    page: (isShown) => <TransactionsTab isShown={isShown} />,
  },
  {
    title: titles.UpcomingEvents,
    event: 'upcoming_events',
    page: (isShown) => <UpcomingEventsTab isShown={isShown} />,
  },
];

function titleOf({ name, Member_type } = getLoginData()) {
  const investor = capitalize(name);
  return Member_type === familyHead ? `${investor} (${Member_type})` : investor;
}

/** The family's reports, one beside the other. */
export function PortfolioScreen() {
  const { gotTo = 0 } = useParams('Portfolio');
  const [selectedTab, setSelectedTab] = useState(gotTo);
  useReport(familyMembers(), 'always');

  useEffect(() => {
    for (const { event } of tabs) analyticsLogEvent(event, eventIds());
  }, []);

  return (
    <Page title={titleOf()}>
      <TabbedPages label="Reports" pages={tabs} index={selectedTab} onIndexChange={setSelectedTab} />
    </Page>
  );
}
