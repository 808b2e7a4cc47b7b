import { queryClient } from '@/api/queries';
import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { answerKey } from '@/session/answers';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { numberOf } from '@/utils/fields';

/** How many notifications are unread: it feeds the badge of the bell. */
export const notificationCount = (): Question<number> => ({
  url: API_URLS.notificationCount,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
  read: ifSet(({ count }) => numberOf(count)),
  words: { refused: '' },
});

/** The investor has seen them all. A count that is on its way was taken before. */
export async function forgetNotificationCount() {
  const queryKey = answerKey(notificationCount());
  await queryClient.cancelQueries({ queryKey, exact: true });
  queryClient.setQueryData(queryKey, 0);
}
