import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { keepAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';
import { paymentFields, type Payment } from '@/shared/invest/payment';
import { fieldsOf, listIn, listOf, numberOf, textOf, textsIn, textsOf, type Fields } from '@/utils/fields';

import { entriesIn, type Cart, type CartClient, type CartLine, type CartSection, type Placed } from './cart';
import { listing, type Listing } from './waiting';

const { nseInvest: urls } = API_URLS;

/** The parts of a client's cart in their order. NSE takes each of them whole. */
const sections = {
  purchase: 'Lumpsum',
  sip: 'SIP',
  redemption: 'Redemption',
  swp: 'SWP',
  switch: 'Switch',
  stp: 'STP',
};

export type SectionName = keyof typeof sections;

const names = Object.keys(sections) as SectionName[];

export interface NseSection extends CartSection {
  name: SectionName;
}

export interface NseClient extends CartClient {
  appId: string;
  sections: NseSection[];
}

const units: Partial<Record<string, string>> = { unit: 'Unit', allUnit: 'All Unit' };

const lineOf =
  (section: SectionName, iin: string) =>
  (line: Fields): CartLine => {
    const isPurchase = section === 'purchase' || section === 'sip';
    const isMove = section === 'switch' || section === 'stp';
    const unit = isPurchase ? undefined : units[textOf(line.amountUnitType)];
    return {
      cardId: textOf(line.cardId),
      section,
      schemeName: textOf(isMove ? line.toSchemeName : line.schemeName),
      fromSchemeName: isMove ? textOf(line.fromSchemeName) : '',
      logo: textOf(line.amc_image),
      investmentType: sections[section],
      clientCode: iin,
      folioNo: textOf(line.folioNo),
      quantity: textOf(isPurchase ? line.amount : line.amountUnit),
      quantityLabel: unit ?? 'Amount',
      isMoney: !unit,
      isAll: unit === units.allUnit,
      umrn: section === 'sip' ? textOf(line.umrn) || '-' : undefined,
    };
  };

function clientOf({ headerData, ...lists }: Fields): NseClient {
  const header = fieldsOf(headerData);
  const { clientId, appId, iin } = textsIn(header, ['clientId', 'appId', 'iin']);
  const own = names.map((name) => ({
    name,
    title: sections[name],
    lines: listOf(lists[name], lineOf(name, iin)),
    isPurchase: name === 'purchase',
  }));
  return {
    key: [clientId, appId, iin].join(),
    name: textOf(header.name),
    clientId,
    appId,
    clientCode: iin,
    orders: textOf(header.totalCard),
    sections: own.filter(({ lines }) => lines.length),
  };
}

const count = (clientID: string): Question<Pick<Cart, 'count'>> => ({
  url: urls.getCartCount,
  about: 'NSE cart count',
  form: { arn_id: getArnIDforAPI(), client_id: clientID },
  read: ifSet(({ cartCount }) => ({ count: numberOf(cartCount) ?? 0 })),
});

const cartOf = ({ data, totalCartCount }: Fields): Cart<NseClient> | undefined => {
  const clients = listIn(data, clientOf);
  return clients && { count: numberOf(totalCartCount) ?? 0, clients };
};

export const nseCart = {
  count,
  list: (clientID: string): Listing<Cart<NseClient>> =>
    listing(
      {
        url: urls.getNSECartList,
        about: 'NSE cart',
        form: { arnId: getArnIDforAPI(), clientId: clientID },
        read: ifSet(cartOf),
        notice({ status, data, totalCartCount }) {
          if (status && Array.isArray(data)) keepAnswer(count(clientID), { count: numberOf(totalCartCount) ?? 0 });
        },
      },
      entriesIn,
      { name: 'NSE', kind: 'cart', isTakenWhole: true, openLog: () => AppNavigator.navigate('TansactionLogNSE') },
    ),
  remove: (itemId: string): Question<true> => ({
    url: urls.deleteNSECartOrder,
    form: { arnId: getArnIDforAPI(), itemId },
    read: ifSet(() => true),
  }),
  /** Purchases say how they are paid. */
  place: (
    { clientId, appId, clientCode: iin }: NseClient,
    section: SectionName,
    payment: Payment,
  ): Question<Placed> => ({
    url: urls.placeNSEOrder,
    form: {
      ...(section === 'purchase' && paymentFields(payment, iin, 'paymentModepurchase')),
      arnId: getArnIDforAPI(),
      clientId,
      appId,
      iin,
      section,
    },
    read: ifSet(({ paymentLink, msg }) => ({
      pages: [textOf(paymentLink)].filter(Boolean),
      messages: {},
      message: textOf(msg) || textsOf(msg).join(',\n'),
    })),
  }),
};
