import { ifOne, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, textOf } from '@/utils/fields';

import { setAppState } from './appState';

const lastAttempt = 3;

const linksQuestion: Question<{ camsOnlineCASRequestLink?: string }> = {
  url: API_URLS.appMasterData,
  method: 'GET',
  read: ifOne(({ data }) => {
    const links = fieldsOf(fieldsOf(data).links);
    return Object.keys(links).length ? { camsOnlineCASRequestLink: textOf(links.camsOnlineCASRequestLink) } : {};
  }),
};

/** Loads the platform's links in the background, with three more tries ten seconds apart. */
export async function fetchAppMasterData(attempt = 0): Promise<void> {
  const told = await sendQuestion(linksQuestion);
  if (told.end === 'accepted' && Object.keys(told.answer).length) setAppState({ links: told.answer });
  const isMissing = told.end === 'lost' || (told.end === 'accepted' && !fieldsOf(told.reply.data).links);
  if (isMissing && attempt !== lastAttempt) setTimeout(() => fetchAppMasterData(attempt + 1), 10_000);
}
