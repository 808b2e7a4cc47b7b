import { useEffect, useState } from 'react';

import { Page } from '@/components/Page';
import { TabbedPages, type TabbedPage } from '@/components/TabbedPages';
import { familyHead, portfoliTabNames as titles } from '@/config/tables/reports';
import { analyticsEvents, analyticsLogEvent, eventIds } from '@/session/analytics';
import { useParams } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { capitalize } from '@/utils/text';

import { MFReport } from './MFReport';

const tabs: (TabbedPage & { event: keyof typeof analyticsEvents })[] = [
  { title: titles.MFReports, event: 'mf_report', page: () => <MFReport /> },
];

function titleOf({ name, Member_type } = getLoginData()) {
  const investor = capitalize(name);
  return Member_type === familyHead ? `${investor} (${Member_type})` : investor;
}

/** The family's reports, one beside the other. */
export function PortfolioScreen() {
  const { gotTo = 0 } = useParams('Portfolio');
  const [selectedTab, setSelectedTab] = useState(gotTo);

  useEffect(() => {
    for (const { event } of tabs) analyticsLogEvent(event, eventIds());
  }, []);

  return (
    <Page title={titleOf()}>
      <TabbedPages label="Reports" pages={tabs} index={selectedTab} onIndexChange={setSelectedTab} />
    </Page>
  );
}
