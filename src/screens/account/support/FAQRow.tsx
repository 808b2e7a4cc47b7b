import { Card } from '@/components/Card';
import { Text } from '@/components/Text';

import type { FaqEntry } from './faqs';

export const FAQRow = ({ question, answer }: FaqEntry) => (
  <Card>
    <Text look="name" tone="brand">
      {question}
    </Text>
    <Text look="body">{answer}</Text>
  </Card>
);
