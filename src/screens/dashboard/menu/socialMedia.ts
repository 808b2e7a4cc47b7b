import { queryOptions } from '@tanstack/react-query';

import { getHeaders } from '@/api/headers';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { listOf } from '@/utils/lists';

interface SocialMediaLink {
  url: string;
  /** The address of the picture. */
  icon: string;
}

/** What each distributor's last good reply brought. It outlives a session, and is shown to nobody else's investors. */
const known = new Map<number, SocialMediaLink[]>();

export const socialMediaOf = (arnID: number) =>
  queryOptions({
    queryKey: [arnID, 'socialMedia'],
    async queryFn() {
      const { data: reply } = await ask({
        url: API_URLS.getSocialMediaData,
        headers: getHeaders(),
        data: { arn_id: arnID },
      });
      if (reply.status !== true) throw new Refusal(reply.msg);
      const links = listOf<SocialMediaLink>(reply.data?.social_media);
      known.set(arnID, links);
      return links;
    },
    initialData: () => known.get(arnID),
  });

/** What a screen reader calls a link that comes as a mere picture: "video.example.com". */
export const siteOf = (address: string) => address.replace(/^\w+:\/\/(www\.)?/, '').split(/[/?#]/)[0];
