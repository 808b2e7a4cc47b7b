import { ifSet, type Question } from '@/api/questions';
import { getArnIDforAPI } from '@/session/sessionStore';
import { fieldsOf, listOf, messageOf, numberOf, textOf, textsIn, type Fields } from '@/utils/fields';
import { capitalize } from '@/utils/text';

import { entriesIn, type Cart, type CartLine, type Placed, type TwinClient } from './cart';
import { listing, type Listing, type Waiting } from './waiting';

/** BSE and ICEX keep their carts alike. What differs are addresses and one title. */
interface CartAddresses extends Pick<Waiting, 'name' | 'openLog'> {
  list: string;
  remove: string;
  place: string;
  moves: string;
}

const lineOf =
  (quantity: 'amount' | 'amountUnit') =>
  (line: Fields): CartLine => {
    const section = textOf(line.section);
    const unit = textOf(line.amountUnitType);
    return {
      cardId: textOf(line.cardId),
      section,
      schemeName: textOf(line.schemeName),
      fromSchemeName: /^(switch|stp)/.test(section) ? textOf(line.fromSchemeName) : '',
      logo: textOf(line.amc_image),
      investmentType: textOf(line.investmentType),
      clientCode: textOf(line.bseClientCode),
      folioNo: textOf(line.folioNo),
      quantity: textOf(line[quantity]),
      quantityLabel: capitalize(unit),
      isMoney: unit !== 'unit' && unit !== 'All Unit',
      isAll: unit === 'All Unit',
    };
  };

const clientOf =
  (moves: string) =>
  ({ headerData, purchasSip, redemptionSwp, switchOrOtherArn }: Fields): TwinClient => {
    const header = fieldsOf(headerData);
    const { clientId, memberId, bseClientCode } = textsIn(header, ['clientId', 'memberId', 'bseClientCode']);
    const sections = [
      { title: 'PURCHASE & SIP', lines: listOf(purchasSip, lineOf('amount')), isPurchase: true },
      { title: 'REDEMPTION & SWP', lines: listOf(redemptionSwp, lineOf('amountUnit')), isPurchase: false },
      { title: moves, lines: listOf(switchOrOtherArn, lineOf('amountUnit')), isPurchase: false },
    ];
    return {
      key: [clientId, memberId, bseClientCode].join(),
      name: textOf(header.name),
      clientId,
      memberId,
      clientCode: bseClientCode,
      orders: textOf(header.totalCard),
      sections: sections.filter(({ lines }) => lines.length),
    };
  };

/** A client without one of the lists is no client without orders: such a reply tells nothing. */
const isCart = (data: unknown) =>
  Array.isArray(data) &&
  data
    .map(fieldsOf)
    .every(({ purchasSip, redemptionSwp, switchOrOtherArn }) =>
      [purchasSip, redemptionSwp, switchOrOtherArn].every(Array.isArray),
    );

/** Without the exchange's own answer nobody knows yet what became of the lines. */
const placedOf = ({ data, msg }: Fields): Placed | undefined => {
  const [answer]: (Fields | undefined)[] = listOf(data, (entry) => entry);
  if (!answer) return undefined;
  const { paymentLinkFlag, BsePaymentLink, redemption2FAlink, orderResponceArray } = answer;
  const isPayable = paymentLinkFlag === 1;
  const said = isPayable ? [] : listOf(orderResponceArray, ({ cardId, msg }) => [textOf(cardId), textOf(msg)]);
  return {
    pages: [isPayable && BsePaymentLink, redemption2FAlink].map(textOf).filter(Boolean),
    messages: Object.fromEntries(said),
    message: textOf(msg),
  };
};

export function twinCart({ name, openLog, list: address, remove, place, moves }: CartAddresses) {
  const list = (clientID: string): Listing<Cart<TwinClient>> =>
    listing(
      {
        url: address,
        about: `${name} cart`,
        form: { arnId: getArnIDforAPI(), clientId: clientID, type: '1' },
        read: ifSet(({ totalCard, data }) =>
          isCart(data) ? { count: numberOf(totalCard) ?? 0, clients: listOf(data, clientOf(moves)) } : undefined,
        ),
      },
      entriesIn,
      { name, kind: 'cart', openLog },
    );
  return {
    list,
    count: list,
    remove: (cardId: string): Question<true> => ({
      url: remove,
      form: { arnId: getArnIDforAPI(), cardId },
      read: ifSet(() => true),
    }),
    place: ({ clientId, memberId, clientCode }: TwinClient, cardIds: readonly string[]): Question<Placed> => ({
      url: place,
      form: {
        arnId: getArnIDforAPI(),
        clientId,
        type: '1',
        bseMemberId: memberId,
        bseClientCode: clientCode,
        cardIds: cardIds.join(','),
      },
      read: ifSet(placedOf),
      // A yes without its answer is a lost reply, whatever it says.
      reason: (reply) => (reply.status ? '' : messageOf(reply)),
    }),
  };
}
