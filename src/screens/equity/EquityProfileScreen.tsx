import { useState } from 'react';

import { AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Details } from '@/components/Details';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useAnswer } from '@/session/answers';
import { equityClient, type EquityClient } from '@/shared/partners/equity';

const genders: Record<string, string> = { M: 'Male', F: 'Female' };
const maritalStatuses: Record<string, string> = { '01': 'Unmarried', '02': 'Married', '03': 'Other' };

const personal = (client: EquityClient) =>
  [
    ['Name', [client.firstName, client.lastName].filter(Boolean).join(' ')],
    ['Mobile Number', client.mobile],
    ['Email', client.email],
    ['Pan Number', client.pan],
    ['Gender', genders[client.sex]],
    ['Marital Status', maritalStatuses[client.maritalStatus]],
  ] as const;

const account = (client: EquityClient) =>
  [
    ['DP ID', client.dpId],
    ['Name', client.fabitsAccountName],
    ['Type', client.dp],
    ['Account ID', client.fabitsAcountId],
    ['User ID', client.fabitsUserId],
    ['Account Status', client.fabitsacountStatus],
    ['Bank Account', client.bank.bnkActNo],
    ['IFSC Code', client.bank.bnkIfscCode],
  ] as const;

const pages = [
  { title: 'Personal Detail', detailsOf: personal },
  { title: 'DP Detail', detailsOf: account },
];

/** Whom the equity partner knows the investor as, and the accounts there. */
export function EquityProfileScreen() {
  const client = useAnswer(equityClient(), { kept: 'once' });
  const [index, setIndex] = useState(0);
  return (
    <Page title="Profile">
      <TabbedPages
        label="Profile"
        index={index}
        onIndexChange={setIndex}
        pages={pages.map(({ title, detailsOf }) => ({
          title,
          page: () => (
            <AnswerScroll asked={client} what="Your profile">
              {(known) => (
                <Card>
                  <Details of={detailsOf(known)} />
                </Card>
              )}
            </AnswerScroll>
          ),
        }))}
      />
    </Page>
  );
}
