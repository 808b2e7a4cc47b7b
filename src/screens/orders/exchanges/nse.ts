import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import Banknote from 'lucide-react-native/icons/banknote-arrow-down';
import History from 'lucide-react-native/icons/history';
import Sprout from 'lucide-react-native/icons/sprout';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { analyticsEvents } from '@/session/analytics';
import { getArnIDforAPI } from '@/session/sessionStore';
import { nseMembers, type NseMember } from '@/shared/invest/members';
import type { NseHolding, NseScheme } from '@/shared/invest/nseSchemes';
import { listOf, textOf } from '@/utils/fields';

import type { Checkout, Exchange, ForMember, Held, Purchase } from './exchange';
import { nseCart } from './nseCart';
import { mayMove, nseHoldings, saleFault } from './nseExits';
import { nseSchemes } from './nseSchemes';
import { termsOf } from './terms';

interface NsePurchase extends Purchase {
  scheme: NseScheme;
  member: NseMember;
}

interface NseHeld extends Held {
  holding: NseHolding;
  member: NseMember;
}

declare module '@/session/routes' {
  interface RouteParams {
    VuvodoRiTopSchemeNSE: ForMember;
    VuvodoRiExistingSchemeNSE: ForMember;
    SearchAllSchemeNSE: ForMember;
    BuyAddToCartNSE: NsePurchase;
    NSECheckoutCart: Checkout;
    SellAddToCartNSE: NseHeld;
    TransferAddToCardNSE: NseHeld;
  }
}

const { nseInvest: urls } = API_URLS;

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
  holdings: nseHoldings,
  exits: {
    sale: {
      title: 'Redemption and SWP',
      action: 'Sell Now',
      list: 'SellSelectClientNSE',
      form: 'SellAddToCartNSE',
      event: analyticsEvents.sell_nse_add_to_cart,
      fault: ({ holding }) => saleFault(holding as NseHolding),
    },
    move: {
      title: 'Switch and STP',
      action: 'Transfer',
      list: 'TransferSelectClientNSE',
      form: 'TransferAddToCardNSE',
      event: analyticsEvents.transfer_nse_add_to_cart,
      permission: ({ holding }) => mayMove(holding as NseHolding),
    },
  },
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
