import { memo, useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { Filter } from '@/components/Choice';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { flowType } from '@/config/tables/transactionTypes';
import { getFormattedDateForSpecificString } from '@/utils/dates';
import { rupeesOf } from '@/utils/money';

import { MemberTab } from './MemberTab';
import { everyType, getTransactionTypes, ofType, transactionsOf, type FlowTransaction } from './transactions';

const TransactionCard = memo(function TransactionCard({ item: transaction }: { item: FlowTransaction }) {
  return (
    <Card>
      <View>
        <Text look="title">{transaction.fundName}</Text>
        <Text look="label">Folio: {transaction.folioNumber}</Text>
      </View>
      <Figures
        of={[
          { label: 'Transaction Date', value: getFormattedDateForSpecificString(transaction.transaction_date) },
          { label: 'Transaction Type', value: transaction.transaction_type },
          { label: 'Amount', value: rupeesOf(transaction.amount) },
        ]}
      />
    </Card>
  );
});

const labelOf = ({ label }: { label: string }) => label;

export function TransactionsTab({ isShown }: { isShown: boolean }) {
  const [flow, setFlow] = useState(flowType[0]);
  const [transactionType, setTransactionType] = useState(everyType);
  const types = getTransactionTypes(flow.value);
  const showEveryType = () => setTransactionType(everyType);
  return (
    <MemberTab
      isShown={isShown}
      questionFor={(member) => transactionsOf(member, flow.value)}
      filter={(transactions) => ofType(transactions, transactionType)}
      row={TransactionCard}
      onAsk={showEveryType}
      nothing="No transactions available."
      what="The transactions"
    >
      {(askAgain) => (
        <>
          <Filter
            title="Flow Type"
            placeholderText="Flow Type"
            options={flowType}
            textOf={labelOf}
            chosen={flow}
            onChoose={(chosen) => {
              setFlow(chosen);
              showEveryType();
              if (chosen === flow) askAgain();
            }}
          />
          <Filter
            title="Transaction Type"
            placeholderText="Transaction Type"
            options={types}
            textOf={labelOf}
            chosen={types.find(({ value }) => value === transactionType)}
            onChoose={({ value }) => setTransactionType(value)}
          />
        </>
      )}
    </MemberTab>
  );
}
