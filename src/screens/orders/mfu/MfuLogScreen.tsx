/*
 * Lists the orders logged within a chosen number of days, one card for each. The chosen window is
 * part of the question put to `mfuLog`, so choosing another one asks for another log without
 * further steps. Coming back to the app asks again, because an order may have been paid in the
 * meantime.
 */
import { useState } from 'react';

import { AnswerList } from '@/components/Answers';
import { CardChoice } from '@/components/Choice';
import { Page } from '@/components/Page';
import { transactionLogDays } from '@/config/tables/mfu';
import { useAnswer } from '@/session/answers';
import { useAppReturn } from '@/session/useReturn';
import { mfuLog } from '@/shared/invest/mfuLog';

import { MfuLogCard } from './MfuLogCard';

/**
 * With '30' this gives "Last 30 days"; an empty entry gives the caller's own word, which is
 * shorter in the list of options than on the closed field.
 */
const windowName = (days: string, all: string) => (days ? `Last ${days} days` : all);

/** What the family has ordered through MFU. */
export function MfuLogScreen() {
  const [days, setDays] = useState(transactionLogDays[0]);
  const log = useAnswer(mfuLog(days), { kept: 'session' });
  // The exchange's page, on which the investor pays, lies outside the app.
  useAppReturn(() => void log.askAgain());
  return (
    <Page title="Transaction Logs">
      <AnswerList
        asked={log}
        items={log.answer}
        keyExtractor={({ id }, place) => id || String(place)}
        none="No transactions available."
        what="Your orders"
        ListHeaderComponent={
          <CardChoice
            title="Select Days"
            options={transactionLogDays}
            textOf={(entry) => windowName(entry, 'All')}
            chosenText={(entry) => windowName(entry, 'All Transactions')}
            chosen={days}
            onChoose={setDays}
          />
        }
        renderItem={({ item }) => <MfuLogCard order={item} />}
      />
    </Page>
  );
}
