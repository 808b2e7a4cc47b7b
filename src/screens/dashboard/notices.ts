import { METHOD_TYPE } from '@/api/api';
import { getHeaders } from '@/api/headers';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { toastForCommonError, toastForFailure } from '@/components/messages';
import { kestraConstants } from '@/config/build';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { listOf } from '@/utils/lists';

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
function filled<Item>({ status, data }: { status?: unknown; data?: unknown }) {
  const list = listOf<Item>(data);
  if (!status || list.length === 0) throw new Refusal();
  return list;
}

export const announcements: InvestorRecord<Announcement[]> = {
  name: ['announcements'],
  async load() {
    const { data: reply } = await ask({
      url: API_URLS.appAnnouncement,
      method: METHOD_TYPE.GET,
      headers: getHeaders(),
    });
    const arnID = getArnIDforAPI();
    return filled<Announcement>(reply).filter((announcement) => isForUs(announcement, arnID));
  },
  onFailure: (failure) => toastForFailure(failure, toastForCommonError),
};

export const banners: InvestorRecord<Banner[]> = {
  name: ['banners'],
  async load() {
    const { data: reply } = await ask({
      url: API_URLS.appBanners,
      headers: getHeaders(),
      data: { arn_id: getArnIDforAPI() },
    });
    return filled<Banner>(reply);
  },
};
