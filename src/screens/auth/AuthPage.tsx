import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';

import { formPageStyles as styles } from './formPageStyles';

interface Props {
  title: string;
  heading?: string;
  text?: string;
  isLoading: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the pages behind the login have in common. */
export const AuthPage = ({ title, heading, text, isLoading, style, children }: PropsWithChildren<Props>) => (
  <Page title={title} isBusy={isLoading}>
    <View style={styles.page}>
      <FormScroll contentContainerStyle={[styles.content, style]}>
        {heading && (
          <View style={styles.texts}>
            <Text look="title" role="heading" style={styles.centered}>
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
