import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AnswerScroll, Nothing } from '@/components/Answers';
import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { pageMargin, space } from '@/theme/layout';

import { ipoIssues, issueNamed, type Issue } from './issues';

interface Props {
  title: string;
  symbol: string;
  children: (issue: Issue) => ReactNode;
}

/** A page about one issue, as the list knows it. */
export function IssuePage({ title, symbol, children }: Props) {
  const issues = useAnswer(ipoIssues(), { kept: 'once' });
  const issue = issueNamed(symbol, issues.answer);
  return (
    <Page title={title}>
      {issue ? (
        <FormScroll contentContainerStyle={styles.page}>{children(issue)}</FormScroll>
      ) : (
        <AnswerScroll asked={issues} what="This IPO">
          {() => <Nothing text="This IPO is no longer offered." />}
        </AnswerScroll>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space.l, padding: pageMargin } });
