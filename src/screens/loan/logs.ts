import dayjs from 'dayjs';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { investorIds } from '@/shared/partners/signedIn';
import { dayOf, type Day } from '@/utils/dates';
import { fieldsOf, listIn, messageOf, textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

const write = (text: string, pattern: string) => {
  const date = dayjs(dayOf(text) ?? text);
  return text && date.isValid() ? date.format(pattern) : text;
};

/** 05 Mar 1990, from either of the forms in which the lender writes a day; another text stays as it is. */
export const logDayText = (text: string) => write(text, 'DD MMM YYYY');

const momentText = (text: string) => {
  const moment = dayjs(text);
  return text && moment.isValid() ? moment.format('DD MMM YYYY HH:mm') : text;
};

const transactionOf = (transaction: Fields) => {
  const amount = textOf(transaction.amount);
  return {
    description: textOf(transaction.description),
    rows: [
      [
        { label: 'Amount:', value: amount === '0' ? '' : rupeesOf(amount) },
        { label: 'Transaction ID:', value: textOf(transaction.transactionId) },
      ],
      [
        { label: 'Transaction Status:', value: textOf(transaction.transactionStatus) },
        { label: 'Transaction Type:', value: textOf(transaction.transactionType) },
      ],
      [
        { label: 'Settled On:', value: momentText(textOf(transaction.settledOn)) },
        { label: 'Created On:', value: momentText(textOf(transaction.createdOn)) },
      ],
    ],
  };
};

export type LoanTransaction = ReturnType<typeof transactionOf>;

export const viewTypes = [
  { title: 'Instant View', type: 'JSON' },
  { title: 'Download PDF', type: 'PDF' },
] as const;

export interface LogChoice {
  from: Day;
  to: Day;
  view: (typeof viewTypes)[number];
}

const logOf = <Answer>(
  { from, to, view }: LogChoice,
  read: (data: Fields) => Answer | undefined,
): Question<Answer> => ({
  url: API_URLS.las.transactionLogs,
  json: {
    ...investorIds(),
    fromDate: from,
    toDate: to,
    format: view.type,
  },
  read: ifSet(({ data }) => read(fieldsOf(data))),
  reason: (reply) => messageOf(reply) || 'Problem in fetching data.',
});

export const loanLog = (choice: LogChoice) =>
  logOf(choice, ({ transactionList }) => listIn(transactionList, transactionOf));

/** The same as a document, in the letters in which it travels. */
export const loanLogPDF = (choice: LogChoice) => logOf(choice, ({ base64pdf }) => textOf(base64pdf));

export const pdfName = ({ from, to }: LogChoice) => `transaction_logs_${from}_to${to}.pdf`;
