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
}

/** What the pages behind the login have in common. */
export const AuthPage = ({ title, heading, text, isLoading, children }: PropsWithChildren<Props>) => (
  <Page title={title} isBusy={isLoading}>
    <View style={styles.page}>
      <FormScroll contentContainerStyle={styles.content}>
        {heading && (
          <View style={styles.texts}>
            <Text look="heading" role="heading" isCentered>
              {heading}
            </Text>
            {text && (
              <Text look="body" tone="quiet" isCentered>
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
