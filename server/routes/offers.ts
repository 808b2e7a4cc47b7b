import { offers as sampleOffers } from '../data/offers';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { pictureURL } from '../pictures';
import { form, json, who, whole } from '../takes';

/** What leads from the home screen to funds that open for the first time, and to the distributor's own app. */
export const offers: Endpoints = {
  '/api/vendrel-api/get-nfo-detail': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state, platform, outside }) => {
      const own = state.distributor(client.distributor)?.hasMoreToOffer ? sampleOffers : [];
      const page = (name: string, id: string) =>
        `${outside}/offers/${name}?offer=${id}&arn=arn_id_from_app&client=client_id_from_app`;
      return {
        status: true,
        showNewNFO: own.length > 0,
        nfoList: own.map(({ id, name, picture, isSmart }) => ({
          nfo_image_link: pictureURL(platform, picture),
          nfo_web_view: page('order', id),
          nfo_web_title: name,
          create_folio_link: page('folio', id),
          smartLinkEnable: isSmart,
          isFolioCreated: state.offerFolios.has(`${id} ${client.id}`),
        })),
      };
    }),
  ),

  '/kestraN/app/app-redirection-info': takes(json({ arnId: whole }), ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arnId'));
    return distributor ? accepted(distributor.ownApp) : refused('We do not know this distributor.');
  }),
};
