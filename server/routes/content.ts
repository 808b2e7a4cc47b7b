/*
 * Hands out market indexes, announcements and news from the content data, and each distributor's
 * own banners and social links from the state. Stored pictures are turned into URLs with
 * pictureURL and the platform's base while the reply is built, so the data itself does not depend
 * on where the server runs. An unknown distributor gets an empty list of banners, but a refusal
 * when asked for social pages.
 */
import { announcements, indexes, whatsNew } from '../data/content';
import { accepted, refused, takes, type Endpoints } from '../endpoint';
import { pictureURL } from '../pictures';
import { json, nothing, whole } from '../takes';

/** What the platform and the distributor have to say: markets, notices, banners, news and social pages. */
export const content: Endpoints = {
  'GET /kestraN/app/live-rates': takes(nothing, () => accepted(indexes)),

  'GET /kestraN/app/retrieve-announcement': takes(nothing, ({ platform }) =>
    accepted(
      announcements.map(({ imagePath, ...announcement }) => ({
        ...announcement,
        imagePath: imagePath && pictureURL(platform, imagePath),
      })),
    ),
  ),

  '/kestraN/app/arn-banner-template': takes(json({ arn_id: whole }), ({ fields, state, platform }) =>
    accepted(
      state
        .distributor(fields.number('arn_id'))
        ?.banners.map(({ picture, url }) => ({ bannerUrl: pictureURL(platform, picture), url })) ?? [],
    ),
  ),

  'GET /kestraN/app/common-app-whats-new': takes(nothing, () => accepted(whatsNew)),

  '/kestraN/app/arn-social-media': takes(json({ arn_id: whole }), ({ fields, state, platform }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    if (!distributor) return refused('We do not know this distributor.');
    const links = distributor.socialMedia.map(({ icon, url }) => ({ icon: pictureURL(platform, icon), url }));
    // The status is a boolean here, where the replies written out in the account calls carry 1.
    return { status: true, data: { social_media: links } };
  }),
};
