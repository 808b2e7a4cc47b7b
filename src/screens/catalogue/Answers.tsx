import { useState } from 'react';

import { AnswerList, AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { TabbedPages } from '@/components/TabbedPages';
import { Text } from '@/components/Text';
import type { Asked } from '@/session/answers';

const rows = Array.from({ length: 500 }, (_, index) => `Fund ${index + 1}`);
const rest = { isAsking: false, isMissing: false, isPulled: false, pull() {}, askAgain: async () => {} };

const states: Record<'There' | 'Waiting' | 'Empty' | 'Lost', Asked<string[]>> = {
  There: { ...rest, answer: rows },
  Waiting: { ...rest, answer: undefined, isAsking: true },
  Empty: { ...rest, answer: [] },
  Lost: { ...rest, answer: undefined, isMissing: true },
};

const page = () => (
  <AnswerScroll asked={states.There}>
    {(funds) => (
      <Card>
        <Text look="title">{funds.length} funds</Text>
      </Card>
    )}
  </AnswerScroll>
);

/** A list of answers in its states, and a page made of one, under their titles. */
export function Answers() {
  const [index, setIndex] = useState(0);
  const listOf = (asked: Asked<string[]>) => (
    <AnswerList
      asked={asked}
      items={asked.answer}
      none="No funds yet."
      what="Your funds"
      renderItem={({ item }) => (
        <Card>
          <Text look="title">{item}</Text>
          <Figures
            of={[
              { label: 'Invested', value: '₹10,00,000' },
              { label: 'Units', value: '' },
              { label: 'Gain', value: '▲ ₹2,34,567', tone: 'gain' },
            ]}
          />
        </Card>
      )}
    />
  );
  const pages = Object.entries(states).map(([title, asked]) => ({ title, page: () => listOf(asked) }));
  pages.push({ title: 'One Page', page });
  return <TabbedPages label="States" pages={pages} index={index} onIndexChange={setIndex} />;
}
