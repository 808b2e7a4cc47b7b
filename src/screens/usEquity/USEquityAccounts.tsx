import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { CardChoice } from '@/components/Choice';
import { TotalsCard } from '@/components/TotalsCard';
import type { Asked } from '@/session/answers';
import { pageMargin } from '@/theme/layout';

import { allAccounts, figuresOf, type Account } from './accounts';

interface Props {
  accounts: Asked<Account[]>;
  openBroker: () => void;
}

/** What lies with the broker, in all accounts or in one of them. */
export function USEquityAccounts({ accounts, openBroker }: Props) {
  const [chosen, setChosen] = useState(allAccounts);
  return (
    <>
      <AnswerScroll asked={accounts} what="Your US accounts">
        {(list) => {
          const tags = [allAccounts, ...list.map(({ tag }) => tag)];
          const shown = tags.includes(chosen) ? chosen : allAccounts;
          const figures = figuresOf(list, shown);
          return (
            <>
              {list.length > 0 && (
                <CardChoice
                  title="Selected Account"
                  placeholderText="Selected Account"
                  options={tags}
                  textOf={(tag) => tag}
                  chosen={shown}
                  onChoose={setChosen}
                />
              )}
              <TotalsCard
                headline={{ label: 'Cash Available', value: figures.cashAvailable }}
                totals={[
                  { label: 'Invested', value: figures.invested },
                  { label: 'Market Value', value: figures.currentValue },
                  { label: 'Realized P&L', value: figures.realizedPL },
                  { label: 'Unrealized P&L', value: figures.unRealizedPL },
                ]}
              />
            </>
          );
        }}
      </AnswerScroll>
      <CustomButton text="Re-Direct To US Equity" buttonStyle={styles.broker} onPress={openBroker} />
    </>
  );
}

const styles = StyleSheet.create({ broker: { margin: pageMargin } });
