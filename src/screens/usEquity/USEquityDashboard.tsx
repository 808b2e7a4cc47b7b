import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Choice } from '@/components/Choice';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import type { Asked } from '@/session/answers';

import { allAccounts, figuresOf, type Account } from './accounts';

interface Props {
  accounts: Asked<Account[]>;
  openBroker: () => void;
}

/** What lies with the broker, in all accounts or in one of them. */
export function USEquityDashboard({ accounts, openBroker }: Props) {
  const [selectedAccount, setSelectedAccount] = useState(allAccounts);
  return (
    <AnswerScroll asked={accounts} what="Your US accounts">
      {(list) => {
        const figures = figuresOf(list, selectedAccount);
        return (
          <>
            <Choice
              title="Selected Account"
              placeholderText="Selected Account"
              options={[allAccounts, ...list.map(({ tag }) => tag)]}
              textOf={(tag) => tag}
              chosen={selectedAccount}
              onChoose={setSelectedAccount}
            />
            <Card>
              <Text look="label" style={styles.centered}>
                Cash Available
              </Text>
              <Text look="value" style={styles.centered}>
                {figures.cashAvailable}
              </Text>
              <Figures
                of={[
                  { label: 'Invested', value: figures.invested },
                  { label: 'Market Value', value: figures.currentValue },
                ]}
              />
              <Figures
                of={[
                  { label: 'Realized P&L', value: figures.realizedPL },
                  { label: 'Unrealized P&L', value: figures.unRealizedPL },
                ]}
              />
            </Card>
            <CustomButton text="Re-Direct To US Equity" onPress={openBroker} />
          </>
        );
      }}
    </AnswerScroll>
  );
}

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
