import Options from 'lucide-react-native/icons/sliders-horizontal';
import { useState } from 'react';

import { AnswerList } from '@/components/Answers';
import { Card } from '@/components/Card';
import { FigureRows } from '@/components/Figures';
import { showAlert, showToast, submit } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { savePDF } from '@/platform/savePDF';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useToday } from '@/session/useToday';

import { DateSelection } from './DateSelection';
import { loanLog, loanLogPDF, pdfName, viewTypes, type LoanTransaction, type LogChoice } from './logs';

const TransactionCard = ({ transaction: { description, rows } }: { transaction: LoanTransaction }) => (
  <Card>
    <Text look="title">{description || '-'}</Text>
    <FigureRows of={rows} />
  </Card>
);

/** What went out of the credit line and came back, for days of the investor's choice. */
export function LoanLogScreen() {
  const today = useToday();
  const [chosen, setChosen] = useState<Partial<LogChoice>>({});
  const choice: LogChoice = { from: today, to: today, view: viewTypes[0], ...chosen };
  const [isChoosing, setIsChoosing] = useState(true);
  const [shown, setShown] = useState<LogChoice>();
  const log = useAnswer(shown && loanLog(shown));

  const [download, isDownloading] = useAction(['loan log as PDF'], async () => {
    const document = await submit(loanLogPDF(choice));
    if (document === undefined) return;
    if (!document) return showToast('PDF File not found in response');
    const name = pdfName(choice);
    const place = await savePDF(name, document, 'Transaction Logs').catch(() => {
      console.log('The transaction log could not be saved.');
      return undefined;
    });
    if (place) {
      showAlert({
        title: 'Message',
        message: `Transaction File "${name}" saved to ${place}.`,
        primaryButton: 'Ok',
      });
    }
  });

  const view = () => {
    if (choice.view.type === 'PDF') return download();
    setIsChoosing(false);
    // The same days once more are asked for anew.
    if (shown?.from === choice.from && shown.to === choice.to) void log.askAgain();
    else setShown(choice);
  };
  const close = (leaves: boolean) => {
    setIsChoosing(false);
    if (leaves) AppNavigator.goBack();
  };

  return (
    <Page
      title="Transaction Logs"
      showRight
      rightIcon={Options}
      rightLabel="Choose dates"
      rightAction={() => setIsChoosing(true)}
      isBusy={isDownloading}
    >
      <AnswerList
        asked={log}
        items={shown ? log.answer : []}
        none={'No transactions to show.\nPlease select option to fetch data.'}
        what="Your transactions"
        renderItem={({ item }) => <TransactionCard transaction={item} />}
      />
      <DateSelection
        isOpen={isChoosing}
        choice={choice}
        change={(changes) => setChosen({ ...chosen, ...changes })}
        view={view}
        close={close}
      />
    </Page>
  );
}
