import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import Banknote from 'lucide-react-native/icons/banknote-arrow-down';
import History from 'lucide-react-native/icons/history';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Sprout from 'lucide-react-native/icons/sprout';

import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { analyticsEvents } from '@/session/analytics';
import { AppNavigator } from '@/session/navigator';
import { exchangeMembers } from '@/shared/invest/members';

import type { Checkout, ForMember, Held, Log, Purchase, TwinExchange } from './exchange';
import { foliosWith, holdingsOf, newOffersFor, twinSchemes } from './schemes';
import { termsWithBreaks } from './terms';
import { twinCart } from './twinCart';
import { twinLog } from './twinLog';

declare module '@/session/routes' {
  interface RouteParams {
    ICEXVuvodoRiTopScheme: ForMember;
    ICEXVuvodoRiExistingScheme: ForMember;
    ICEXSearchAllScheme: ForMember;
    ICEXBuyAddToCart: Purchase;
    ICEXBuyNFOAddToCart: Purchase;
    ICEXCheckoutCart: Checkout;
    ICEXTansactionLog: Log | undefined;
    ICEXSellAddToCart: Held;
    ICEXTransferAddToCard: Held;
  }
}

const { icexInvest: urls } = API_URLS;

/** Where the orders stand that have gone out, also for who looks at the future ones. */
const openLog = (clientId?: string) => AppNavigator.navigate('ICEXTansactionLog', { selectFutureTab: false, clientId });

export const icex: TwinExchange = {
  name: 'ICEX',
  routes: {
    member: 'ICEXBuySelectClient',
    topSchemes: 'ICEXVuvodoRiTopScheme',
    heldSchemes: 'ICEXVuvodoRiExistingScheme',
    search: 'ICEXSearchAllScheme',
    purchase: 'ICEXBuyAddToCart',
    offers: 'ICEXBuyNFOSelectScheme',
    offer: 'ICEXBuyNFOAddToCart',
    checkout: 'ICEXCheckoutCart',
    log: 'ICEXTansactionLog',
  },
  menu: [
    { name: 'Purchase and SIP', picture: Sprout, route: 'ICEXBuySelectClient' },
    { name: 'Buy NFO', picture: Sparkles, route: 'ICEXBuyNFOSelectScheme' },
    { name: 'Redemption and SWP', picture: Banknote, route: 'ICEXSellSelectClient' },
    { name: 'Switch and STP', picture: ArrowRightLeft, route: 'ICEXTransferSelectClient' },
    { name: 'Transaction Log', picture: History, route: 'ICEXTansactionLog' },
  ],
  members: exchangeMembers,
  keepsMembers: true,
  schemes: twinSchemes,
  foliosWith,
  holdings: (member) => holdingsOf(member),
  exits: {
    sale: {
      title: 'Redemption and SWP',
      action: 'Sell Now',
      list: 'ICEXSellSelectClient',
      form: 'ICEXSellAddToCart',
      event: analyticsEvents.sell_icex_add_to_cart,
    },
    move: {
      title: 'Switch and STP',
      action: 'Transfer',
      list: 'ICEXTransferSelectClient',
      form: 'ICEXTransferAddToCard',
      event: analyticsEvents.transfer_icex_add_to_cart,
    },
  },
  sales: { keepsStart: true },
  moves: {
    kinds: [
      { title: 'Switch', section: 'switch', lookup: 'switch' },
      { title: 'STP', section: 'stp', lookup: 'stp' },
    ],
    isKindFirst: false,
  },
  matchesHoldingModes: false,
  newOffers: { openTo: newOffersFor, orderedAs: 'schemeName', takesNoAmount: true },
  addToCart: urls.addToCart,
  events: { buy: analyticsEvents.buy_icex_add_to_cart, buyOffer: analyticsEvents.buy_nfo_icex_add_to_cart },
  cart: {
    ...twinCart({
      name: 'ICEX',
      openLog,
      list: urls.getOrders,
      remove: urls.deleteICEXCartOrder,
      place: urls.placeICEXOrder,
      moves: 'SWITCH & STP',
    }),
    terms: () => ({
      url: API_URLS.bseTermsAndConditions,
      form: { exchange: 'icex' },
      read: ifSet(termsWithBreaks),
    }),
    events: { placed: analyticsEvents.place_icex_order, terms: analyticsEvents.icex_terms_and_condition },
    isLockedAfterPlacing: false,
  },
  opensLogAtOnce: true,
  laterDay: 'Order Date (For Future Order)',
  log: { ...twinLog({ ...urls, name: 'ICEX', openLog }), isByMember: false },
};
