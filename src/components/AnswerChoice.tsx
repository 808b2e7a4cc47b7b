import type { ComponentProps } from 'react';

import type { Asked } from '@/session/answers';

import { FormChoice } from './Choice';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Choice<Item> = Omit<ComponentProps<typeof FormChoice<Item>>, 'options'>;

interface Props<Item> extends Choice<Item> {
  asked: Pick<Asked<readonly Item[]>, 'answer' | 'isAsking' | 'isMissing' | 'isRefused' | 'askAgain'>;
  /** What the list holds, as the start of a sentence: "Your mandates". */
  what: string;
}

/** A choice in a form from a list that the platform tells. One that was lost must not look like an empty one. */
export function AnswerChoice<Item>({ asked, what, emptyMessage, ...choice }: Props<Item>) {
  const isLost = asked.isMissing && !asked.isRefused;
  const loading = asked.isAsking && `${what} are being loaded.`;
  const lost = isLost && `${what} could not be loaded.`;
  return (
    <>
      <FormChoice
        {...choice}
        isLoading={asked.isAsking && !asked.answer}
        options={asked.answer ?? (asked.isRefused ? [] : undefined)}
        emptyMessage={loading || lost || emptyMessage}
      />
      {lost && (
        <Touchable onPress={() => void asked.askAgain()}>
          <Text look="label" tone="brand">
            {lost} Try again
          </Text>
        </Touchable>
      )}
    </>
  );
}
