import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { kestraConstants } from '@/config/build';
import { getArnIDforAPI } from '@/session/sessionStore';
import { listOf, textOf } from '@/utils/fields';

interface Size {
  width: number;
  height: number;
}

/** The size in which a whole picture fills a frame. */
export function fittedSize({ width, height }: Size, frame: Size): Size {
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: scale * width, height: scale * height };
}

export interface Announcement {
  title?: string;
  /** Without a picture the title stands on a card of its own. */
  imagePath?: string;
  url?: string;
  excludedArns?: unknown;
  appType?: unknown;
}

export interface Banner {
  bannerUrl: string;
  url?: string;
}

const holds = (list: unknown, ...wanted: unknown[]) =>
  Array.isArray(list) && wanted.some((item) => list.includes(item));

/** Whether an announcement is meant for this distributor's investors in this kind of app. */
export const isForUs = ({ excludedArns, appType }: Announcement, arnID: number, ownType = kestraConstants.appType) =>
  !holds(excludedArns, arnID) && holds(appType, ownType, 'all');

/** Announcements may name a page by its host alone. */
export const announcementLink = (url: string) =>
  /^http:\/\//i.test(url) || url.includes('https') ? url : `https://${url}`;

/** An empty list is no news: what is shown stays. */
const ifAny = <Item>(list: Item[]) => (list.length ? list : undefined);

export const announcements = (): Question<Announcement[]> => ({
  url: API_URLS.appAnnouncement,
  method: 'GET',
  read: ifSet(({ data }) => {
    const list = listOf(data, ({ title, imagePath, url, excludedArns, appType }) => ({
      title: textOf(title),
      imagePath: textOf(imagePath),
      url: textOf(url),
      excludedArns,
      appType,
    }));
    return ifAny(list)?.filter((announcement) => isForUs(announcement, getArnIDforAPI()));
  }),
  words: { refused: '' },
});

export const banners = (): Question<Banner[]> => ({
  url: API_URLS.appBanners,
  json: { arn_id: getArnIDforAPI() },
  read: ifSet(({ data }) =>
    ifAny(
      listOf(data, ({ bannerUrl, url }) => ({ bannerUrl: textOf(bannerUrl), url: textOf(url) })).filter(
        (banner) => banner.bannerUrl,
      ),
    ),
  ),
  words: { refused: '', lost: '' },
});
