import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { fieldsOf, listOf, textOf, type Fields } from '@/utils/fields';

const offerOf = (offer: Fields) => ({
  nfo_image_link: textOf(offer.nfo_image_link),
  nfo_web_view: textOf(offer.nfo_web_view),
  nfo_web_title: textOf(offer.nfo_web_title),
  create_folio_link: textOf(offer.create_folio_link),
  smartLinkEnable: Boolean(offer.smartLinkEnable),
  isFolioCreated: Boolean(offer.isFolioCreated),
});

export type Offer = ReturnType<typeof offerOf>;

/** New funds. A refusal means that there are none for this investor. */
export const newFundOffers = (): Question<Offer[]> => ({
  url: API_URLS.getNFOList,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
  read: ({ status, showNewNFO, nfoList }) => (status && showNewNFO ? listOf(nfoList, offerOf) : []),
  words: { lost: 'Problem in communicating with server' },
});

/** The platform leaves room for who asks. */
const forInvestor = (address: string) =>
  address
    .replace('arn_id_from_app', String(getArnIDforAPI()))
    .replace('client_id_from_app', String(getClientIDforAPI()));

export const offerPage = (offer: Offer) => ({ title: offer.nfo_web_title, url: forInvestor(offer.nfo_web_view) });

export const folioPage = (offer: Offer) => ({ title: 'Create Folio', url: forInvestor(offer.create_folio_link) });

/** An order needs a folio, unless the offer's page sees to that itself. */
export const needsFolio = (offer: Offer) => !offer.smartLinkEnable && !offer.isFolioCreated;

/** Where investors of the app that all share find their distributor's own. */
export const appRedirectionInfo = (): Question<{ ios: string; android: string }> => ({
  url: API_URLS.appRedirectionInfo,
  json: { arnId: getArnIDforAPI() },
  read: ifSet(({ data }) => ({ ios: textOf(fieldsOf(data).ios), android: textOf(fieldsOf(data).android) })),
  words: { refused: '', lost: '' },
});
