import { useState } from 'react';

import { FormPage } from '@/components/form/FormPage';
import {
  choice,
  date,
  fact,
  isEmpty,
  text,
  tick,
  title,
  waiting,
  yesOrNo,
  type FormPageRules,
} from '@/components/form/page';
import { Wizard } from '@/components/Wizard';
import type { Change } from '@/session/draft';

const blank = { name: '', born: '', tax: 'Y', state: '', branch: '', isTrue: false };

type Form = typeof blank;

const states = [{ name: 'Karnataka' }, { name: 'Kerala' }];

const pages: (FormPageRules<Form> & { title: string })[] = [
  {
    title: 'Person',
    rows: [
      title('Who you are'),
      text('name', 'Name', { isRequired: true, note: 'As on your PAN card' }),
      date('born', 'Date of Birth', { latest: 'adult' }),
      choice('Do you pay tax in India?', { tax: 'code' }, yesOrNo, { shown: 'name', look: 'buttons' }),
    ],
    checks: [['name', isEmpty, 'Please enter your name.']],
  },
  {
    title: 'Address',
    rows: [
      choice('State', { state: 'name' }, states),
      waiting('Branch', ['branch'], { beside: 'City' }),
      fact('Name', ['name'], ({ name }) => name),
      tick('isTrue', 'All of this is true.'),
    ],
    checks: [['isTrue', (isTrue) => !isTrue, 'Please confirm that all of this is true.']],
  },
];

export function Wizards() {
  const [form, setForm] = useState(blank);
  const [index, setIndex] = useState(0);
  const change: Change<Form> = (changes) =>
    setForm((now) => ({ ...now, ...(typeof changes === 'function' ? changes(now) : changes) }));
  return (
    <Wizard
      title="Registration"
      index={index}
      onGoBack={setIndex}
      pages={pages.map((page, place) => ({
        title: page.title,
        isDone: place < index,
        page: () => (
          <FormPage
            {...{ page, form, change }}
            lead="What the exchange wants to know of you."
            onNext={() => setIndex((place + 1) % pages.length)}
          />
        ),
      }))}
    />
  );
}
