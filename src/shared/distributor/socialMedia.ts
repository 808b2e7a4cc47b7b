import { ifTrue, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, listOf, textOf } from '@/utils/fields';

/** The distributor's pages on social networks, with the address of each one's picture. */
export const socialMediaOf = (arnID: number): Question<{ url: string; icon: string }[]> => ({
  url: API_URLS.getSocialMediaData,
  json: { arn_id: arnID },
  read: ifTrue(({ data }) =>
    listOf(fieldsOf(data).social_media, ({ url, icon }) => ({ url: textOf(url), icon: textOf(icon) })).filter(
      (link) => link.url,
    ),
  ),
  words: { refused: '', lost: '' },
});

/** What a screen reader calls a link that comes as a mere picture: "video.example.com". */
export const siteOf = (address: string) => address.replace(/^\w+:\/\/(www\.)?/, '').split(/[/?#]/)[0];
