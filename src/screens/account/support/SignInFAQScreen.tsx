import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '@/components/Page';
import { supportEmail } from '@/config/build';
import { pageMargin, space } from '@/theme/layout';

import { FAQRow } from './FAQRow';
import type { FaqEntry } from './faqs';

const entries: FaqEntry[] = [
  {
    question: 'I am using Zentaro web application but can’t login in mobile app.',
    answer: 'Ask your Financial Distributor to enable mobile app for you.',
  },
  {
    question: 'I know Zentaro mobile app User Name but forgot password.',
    answer:
      'Simply, Click on forgot password and provide user name, we will send you the username & password on your registered email id.',
  },
  {
    question: 'My Financial Distributor does not use Zentaro Platform.',
    answer: `Please ask your Financial Distributor to get in touch with us for registration, email us at ${supportEmail}.`,
  },
];

/** For people who cannot sign in yet. */
export const SignInFAQScreen = () => (
  <Page title="FAQ">
    <ScrollView contentContainerStyle={styles.page}>
      {entries.map((entry) => (
        <FAQRow key={entry.question} {...entry} />
      ))}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ page: { gap: space.m, padding: pageMargin } });
