import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';

import { formPageStyles as styles } from './formPageStyles';

interface Props {
  title: string;
  heading?: string;
  text?: string;
  isLoading: boolean;
  /** The texts and what follows them stand in the middle of what the keys leave. */
  hasKeypad?: boolean;
}

/** What the pages behind the login have in common. */
export const AuthPage = ({ title, heading, text, isLoading, hasKeypad, children }: PropsWithChildren<Props>) => (
  <Page title={title} isBusy={isLoading}>
    <View style={styles.page}>
      <FormScroll contentContainerStyle={[styles.content, hasKeypad && styles.keypadPage]}>
        {heading && (
          <View style={[styles.texts, hasKeypad && styles.aboveKeys]}>
            <Text look="heading" role="heading" style={styles.centered}>
              {heading}
            </Text>
            {text && (
              <Text look="body" tone="quiet" style={styles.centered}>
                {text}
              </Text>
            )}
          </View>
        )}
        {children}
      </FormScroll>
    </View>
  </Page>
);
