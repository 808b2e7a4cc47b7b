import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import Banknote from 'lucide-react-native/icons/banknote-arrow-down';
import History from 'lucide-react-native/icons/history';
import Sprout from 'lucide-react-native/icons/sprout';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { analyticsEvents } from '@/session/analytics';
import { getArnIDforAPI } from '@/session/sessionStore';
import { nseMembers } from '@/shared/invest/members';
import { nseHoldingOf, type NseHolding } from '@/shared/invest/nseSchemes';
import { listIn, listOf, messageOf, textOf } from '@/utils/fields';

import type { Exchange } from './exchange';
import { nseCart } from './nseCart';
import { nseSchemes } from './nseSchemes';
import { termsOf } from './terms';

const { nseInvest: urls } = API_URLS;

const notAllowed = 'Transaction not allowed';

const exits: Exchange['exits'] = {
  sale: {
    title: 'Redemption and SWP',
    action: 'Sell Now',
    list: 'SellSelectClientNSE',
    form: 'SellAddToCartNSE',
    event: analyticsEvents.sell_nse_add_to_cart,
    fault({ holding }) {
      const { mayRedeem, mayWithdraw } = holding as NseHolding;
      return mayRedeem || mayWithdraw ? undefined : notAllowed;
    },
  },
  move: {
    title: 'Switch and STP',
    action: 'Transfer',
    list: 'TransferSelectClientNSE',
    form: 'TransferAddToCardNSE',
    event: analyticsEvents.transfer_nse_add_to_cart,
    permission: ({ holding }) => ({
      url: urls.checkSchemeForRedemptionNSE,
      form: {
        arnId: getArnIDforAPI(),
        productCode: holding.productCode,
        section: 'switch',
        isin: (holding as NseHolding).isin,
      },
      read: ({ status, flag }) => (status && flag !== 1 ? true : undefined),
      reason: (reply) => (reply.flag === 1 ? notAllowed : messageOf(reply)),
    }),
  },
};

export const nse = {
  name: 'NSE',
  routes: {
    member: 'BuySelectClientNSE',
    topSchemes: 'VuvodoRiTopSchemeNSE',
    heldSchemes: 'VuvodoRiExistingSchemeNSE',
    search: 'SearchAllSchemeNSE',
    purchase: 'BuyAddToCartNSE',
    checkout: 'NSECheckoutCart',
    log: 'TansactionLogNSE',
  },
  menu: [
    { name: 'Purchase and SIP', picture: Sprout, route: 'BuySelectClientNSE' },
    { name: 'Redemption and SWP', picture: Banknote, route: 'SellSelectClientNSE' },
    { name: 'Switch and STP', picture: ArrowRightLeft, route: 'TransferSelectClientNSE' },
    { name: 'Transaction Log', picture: History, route: 'TansactionLogNSE' },
  ],
  members: nseMembers,
  keepsMembers: false,
  schemes: nseSchemes,
  foliosWith: (amcCode, { clientId }): Question<string[]> => ({
    url: urls.getFolioByAmcNSE,
    form: { arnId: getArnIDforAPI(), amcCode, clientId },
    read: ({ status, data }) => (status ? listOf(data, ({ folioNumber }) => textOf(folioNumber)).filter(Boolean) : []),
  }),
  holdings: ({ clientId, moh }): Question<NseHolding[]> => ({
    url: urls.getSellSchemesNSE,
    form: { arnId: getArnIDforAPI(), clientId, holding: moh },
    read: ifSet(({ data }) => listIn(data, nseHoldingOf)),
  }),
  exits,
  matchesHoldingModes: false,
  addToCart: urls.addToCartNSE,
  events: { buy: analyticsEvents.buy_nse_add_to_cart },
  cart: {
    ...nseCart,
    terms: () => ({ url: urls.nseCartTerms, form: { arnId: getArnIDforAPI() }, read: ifSet(termsOf) }),
    events: { placed: analyticsEvents.place_nse_order, terms: analyticsEvents.nse_terms_and_condition },
    isLockedAfterPlacing: false,
  },
} satisfies Exchange;
