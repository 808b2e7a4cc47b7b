import Banknote from 'lucide-react-native/icons/banknote-arrow-down';
import History from 'lucide-react-native/icons/history';
import IdCard from 'lucide-react-native/icons/id-card';
import Landmark from 'lucide-react-native/icons/landmark';
import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Sprout from 'lucide-react-native/icons/sprout';

import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { isForNewcomers, isOmbra } from '@/config/build';
import { analyticsEvents } from '@/session/analytics';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import { holdingModeFault } from '@/shared/invest/holdingModes';
import { exchangeMembers } from '@/shared/invest/members';
import type { PlacedOrder } from '@/shared/invest/placedOrders';
import { textOf } from '@/utils/fields';

import { MailReminder } from '../menu/MailReminder';

import type { Checkout, ForMember, Held, Log, MenuEntry, Purchase, TwinExchange } from './exchange';
import { accountsOf } from './exits';
import type { ExchangePage } from './log';
import { foliosWith, holdingsOf, newOffersFor, twinSchemes } from './schemes';
import { termsOf } from './terms';
import { twinCart } from './twinCart';
import { twinLog } from './twinLog';

declare module '@/session/routes' {
  interface RouteParams {
    VuvodoRiTopScheme: ForMember;
    VuvodoRiExistingScheme: ForMember;
    SearchAllScheme: ForMember;
    BuyAddToCart: Purchase;
    BuyNFOAddToCart: Purchase;
    BSECheckoutCart: Checkout;
    TansactionLog: Log | undefined;
    SellAddToCart: Held;
    TransferAddToCard: Held;
  }
}

const { bseInvest: urls } = API_URLS;

/** Where the orders stand that have gone out, also for who looks at the future ones. */
const openLog = (clientId?: string) => AppNavigator.navigate('TansactionLog', { selectFutureTab: false, clientId });

const ordering: MenuEntry[] = [
  { name: 'Purchase and SIP', picture: Sprout, route: 'BuySelectClient' },
  { name: 'Buy NFO', picture: Sparkles, route: 'BuyNFOSelectScheme' },
  { name: 'Redemption and SWP', picture: Banknote, route: 'SellSelectClient' },
  { name: 'Switch and STP-AMC', picture: ArrowRightLeft, route: 'TransferSelectClient' },
  { name: 'Transaction Log', picture: History, route: 'TansactionLog' },
];

const registration: MenuEntry[] = [
  { name: 'Registered Client List', picture: IdCard, route: 'BSENomineeList' },
  {
    name: 'Mandate List',
    picture: Landmark,
    note: isForNewcomers ? 'Create Mandate' : undefined,
    route: 'BSEMandateList',
  },
];

const pageFor = ({ clientCode, memberId }: PlacedOrder, kind: ExchangePage): Question<string> => ({
  url: kind === 'pay' ? urls.generateBSEPaymentLink : urls.generateBSETwoFALink,
  form: { arnId: getArnIDforAPI(), clientcode: clientCode, memberId },
  read: ({ link }) => textOf(link) || undefined,
  reason: ({ msg }) => textOf(msg) || 'Oops something went wrong please try ater some time.',
});

export const bse: TwinExchange = {
  name: 'BSE',
  routes: {
    member: 'BuySelectClient',
    topSchemes: 'VuvodoRiTopScheme',
    heldSchemes: 'VuvodoRiExistingScheme',
    search: 'SearchAllScheme',
    purchase: 'BuyAddToCart',
    offers: 'BuyNFOSelectScheme',
    offer: 'BuyNFOAddToCart',
    checkout: 'BSECheckoutCart',
    log: 'TansactionLog',
  },
  menu: isOmbra ? ordering : [...ordering, ...registration],
  Reminder: isForNewcomers ? MailReminder : undefined,
  members: exchangeMembers,
  keepsMembers: true,
  schemes: twinSchemes,
  foliosWith,
  holdings: (member) => holdingsOf(member, { moh: member.moh }),
  exits: {
    sale: {
      title: 'Redemption and SWP',
      action: 'Sell Now',
      list: 'SellSelectClient',
      form: 'SellAddToCart',
      event: analyticsEvents.sell_bse_add_to_cart,
    },
    move: {
      title: 'Switch and STP-AMC',
      action: 'Transfer',
      list: 'TransferSelectClient',
      form: 'TransferAddToCard',
      event: analyticsEvents.transfer_bse_add_to_cart,
      fault: ({ holding, member }) => holdingModeFault(member.moh, holding.holdingNature),
    },
  },
  sales: { accounts: accountsOf, keepsStart: false },
  moves: {
    kinds: [
      { title: 'Switch', section: 'switch', lookup: 'switch' },
      { title: 'STP-AMC', section: 'stp-amc', lookup: 'transfer_stp_amc' },
    ],
    isKindFirst: true,
  },
  matchesHoldingModes: true,
  newOffers: { openTo: newOffersFor, orderedAs: 'orderName', takesNoAmount: false },
  addToCart: urls.addToCart,
  events: { buy: analyticsEvents.buy_bse_add_to_cart, buyOffer: analyticsEvents.buy_nfo_bse_add_to_cart },
  cart: {
    ...twinCart({
      name: 'BSE',
      openLog,
      list: urls.getBSECartList,
      remove: urls.deleteBSECartOrder,
      place: urls.placeBSEOrder,
      moves: 'SWITCH & STP-AMC',
    }),
    terms: () => ({ url: urls.bseCartTerms, form: { arnId: getArnIDforAPI() }, read: ifSet(termsOf) }),
    events: { placed: analyticsEvents.place_bse_order, terms: analyticsEvents.bse_terms_and_condition },
    isLockedAfterPlacing: true,
  },
  laterDay: 'Order Date (for Future Order)',
  log: { ...twinLog({ ...urls, name: 'BSE', openLog }), isByMember: true, page: pageFor },
};
