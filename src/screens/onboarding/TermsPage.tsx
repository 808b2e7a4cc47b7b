import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import type { Asked } from '@/session/answers';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

interface Props {
  terms: Asked<string>;
  /** Said to whoever goes on without the tick. */
  refusal: string;
  onAccept: () => void;
}

/** The last page of a registration: its terms, their acceptance and the button that sends everything. */
export function TermsPage({ terms, refusal, onAccept }: Props) {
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
