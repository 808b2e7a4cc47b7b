import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { NavigationBar } from '@/components/NavigationBar';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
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
export const FormPage = ({ title, heading, text, isLoading, style, children }: PropsWithChildren<Props>) => (
  <SafeAreaComponent>
    <NavigationBar title={title} />
    <View style={styles.page}>
      <FormScroll contentContainerStyle={[styles.content, style]}>
        {heading && (
          <View style={styles.texts}>
            <Text style={styles.heading}>{heading}</Text>
            {text && <Text style={styles.text}>{text}</Text>}
          </View>
        )}
        {children}
      </FormScroll>
    </View>
    {isLoading && <Loader />}
  </SafeAreaComponent>
);
