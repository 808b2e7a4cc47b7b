import { ifSet, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { toastForCommonError } from '@/components/messages';
import { getBaseURL } from '@/config/environment';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { forgetNotificationCount } from '@/shared/notificationCount';
import { textsWithin, type Fields } from '@/utils/fields';
import { updateURLFromHttpToHttps } from '@/utils/links';

const notificationsIn = ifSet(({ data }: Fields) => textsWithin(data, ['title', 'message', 'create_time', 'imageurl']));

export type NotificationRecord = NonNullable<ReturnType<typeof notificationsIn>>[number];

/** Tells the platform that all have been read. The bell forgets them whether it has heard or not. */
async function unreadNotification() {
  const told = await sendQuestion({
    url: API_URLS.unreadNotificationCount,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
    read: () => true,
  });
  if (told.end === 'gone') return;
  if (told.end === 'lost') toastForCommonError();
  void forgetNotificationCount();
}

export const notificationList = (): Question<NotificationRecord[]> => ({
  url: API_URLS.notificationList,
  form: { agent_id: getArnIDforAPI(), user_id: getClientIDforAPI() },
  read: notificationsIn,
  notice: (reply) => void (notificationsIn(reply) && unreadNotification()),
  words: { refused: '' },
});

/** Pictures come over a secured connection, but for those of a platform that is itself only being tried out. */
export const securePicture = (address: string) => ({
  uri: address.startsWith(getBaseURL()) ? address : updateURLFromHttpToHttps(address),
});
