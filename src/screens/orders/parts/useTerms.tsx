import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Question } from '@/api/questions';
import { CustomButton } from '@/components/buttons';
import { submit } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { analyticsLogEvent } from '@/session/analytics';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

import type { Terms } from '../exchanges/terms';

function TermsSheet({ terms, onClose }: { terms: Terms; onClose: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalFrame visible place="fill" animation="slide" onClose={onClose} label={terms.title || 'Terms'}>
      <View style={[styles.sheet, { paddingTop: top + pageMargin, paddingBottom: bottom + pageMargin }]}>
        <Text look="title" role="heading">
          {terms.title}
        </Text>
        <ScrollView style={styles.text}>
          <Text look="body">{terms.text}</Text>
        </ScrollView>
        <CustomButton text="close" onPress={onClose} />
      </View>
    </ModalFrame>
  );
}

/** The conditions of an exchange: asked for at the first tap, and shown over the whole screen. */
export function useTerms(question: () => Question<Terms>, event?: string) {
  const [terms, setTerms] = useState<Terms>();
  const [isShown, setIsShown] = useState(false);
  const [openTerms, isOpening] = useAction(['terms'], async () => {
    const known = terms?.text ? terms : await submit(question());
    if (!known) return;
    setTerms(known);
    setIsShown(true);
    if (event) analyticsLogEvent(event);
  });
  const sheet = isShown && terms && <TermsSheet terms={terms} onClose={() => setIsShown(false)} />;
  return { openTerms, isOpening, sheet };
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: space.l, paddingHorizontal: pageMargin, backgroundColor: colors.white },
  text: { flex: 1 },
});
