/*
 * Shows the terms in a scrolling area with a tick box and a button below it, outside the scroll,
 * so both stay in place however long the text is. Pressing the button calls onAccept if the box is
 * ticked; otherwise it shows the refusal as a toast and the page stays as it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Asked } from '@/session/answers';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { AnswerScroll } from '../Answers';
import { CustomButton } from '../buttons';
import { showToast } from '../messages';
import { Text } from '../Text';
import { TickBox } from '../TickBox';

interface Props {
  terms: Asked<string>;
  /** Said to whoever goes on without the tick. */
  refusal: string;
  onAccept: () => void;
}

/** The last page of a registration: its terms, their acceptance and the button that sends everything. */
export function TermsPage({ terms, refusal, onAccept }: Props) {
  // Begins unticked at each mount and is not reported outside: onAccept gets no argument, so the
  // call itself tells the caller that the box was ticked.
  const [acceptTerms, setAcceptTerms] = useState(false);
  return (
    <View style={styles.page}>
      <AnswerScroll asked={terms} what="The terms">
        {(text) => (
          <>
            <Text look="title" role="heading">
              Terms and Conditions
            </Text>
            <Text look="body">{text}</Text>
          </>
        )}
      </AnswerScroll>
      <View style={styles.acceptance}>
        <TickBox text="Accept Terms and Conditions" isTicked={acceptTerms} onChange={setAcceptTerms} />
        <CustomButton text="Next" onPress={() => (acceptTerms ? onAccept() : showToast(refusal))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ground.color },
  acceptance: {
    gap: space.s,
    padding: pageMargin,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ground.line,
  },
});
