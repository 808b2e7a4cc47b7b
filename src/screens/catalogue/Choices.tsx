import { useState } from 'react';

import { AnswerChoice } from '@/components/AnswerChoice';
import { FormCard } from '@/components/Card';
import { CardChoice, FormChoice } from '@/components/Choice';
import { ChoiceButtons } from '@/components/ChoiceButtons';

import { Sample, Shelf } from './Shelf';

const mandates = ['Malabar Bank, ₹50,000', 'Konkan Bank, ₹1,00,000'];
const textOf = (mandate: string) => mandate;
const rest = { answer: undefined, isAsking: false, isMissing: false, askAgain: async () => {} };

export function Choices() {
  const [chosen, onChoose] = useState<string>();
  const choice = { textOf, chosen, onChoose };
  return (
    <Shelf>
      <Sample name="What all below belongs to">
        <CardChoice title="Mandate" options={mandates} {...choice} />
      </Sample>
      <Sample name="In a form: known, all seen at once, there, on its way and lost">
        <FormCard>
          <FormChoice title="Mandate" options={mandates} {...choice} />
          <ChoiceButtons title="Mandate" options={mandates} {...choice} />
          <AnswerChoice title="Mandate" what="Your mandates" asked={{ ...rest, answer: mandates }} {...choice} />
          <AnswerChoice title="Mandate" what="Your mandates" asked={{ ...rest, isAsking: true }} {...choice} />
          <AnswerChoice title="Mandate" what="Your mandates" asked={{ ...rest, isMissing: true }} {...choice} />
        </FormCard>
      </Sample>
    </Shelf>
  );
}
