import type { Question, Words } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { investorIds } from '@/shared/partners/signedIn';

export const endpoints = API_URLS.equity.fabit;

const words: Words = { lost: (reason) => reason || undefined };

/**
 * What the partner knows of the investor who is signed in. It may accept without a status, but refuses with one. A
 * record with neither status nor data says nothing, least of all that an act is done.
 */
export const own = <Answer>(
  url: string,
  read: (data: unknown) => Answer | undefined,
  more: object = {},
): Question<Answer> => ({
  url,
  json: { ...investorIds(), ...more },
  read: ({ status, data }) => ((status ?? data) ? read(data) : undefined),
  words,
});
