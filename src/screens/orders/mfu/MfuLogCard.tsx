/*
 * Draws one logged group order as a card: whose it is and its type, the order's facts, a block for
 * each scheme in it, the totals and, where the order has a payment page, a button that opens it.
 * All data comes in through the `order` prop; nothing is asked for or kept here. The order's type
 * travels down to the scheme blocks, since it decides whether a block shows a move between two
 * schemes, while the scheme itself decides between units and rupees.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { FigureLine, Figures } from '@/components/Figures';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import type { LoggedOrder, LoggedScheme } from '@/shared/invest/mfuLog';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { grouped, rupeesOf } from '@/utils/money';
import { capitalize } from '@/utils/text';

import { openExchange } from '../parts/leaveFor';
import { MovedSchemes } from '../parts/OrderLine';

import { isInUnits, isMove } from './cart';
import { loggedTotals } from './log';

/**
 * The keys are order types exactly as the log spells them. A type without an entry yields
 * undefined, and the tag then turns grey.
 */
const tints: Partial<Record<string, string>> = {
  purchase: '#2463a8',
  lumpsum: '#2463a8',
  sip: '#2f7d4f',
  redemption: '#b3372b',
  swp: '#b3372b',
  switch: '#24594a',
  stp: '#24594a',
};

/**
 * The single field `volume` is read in two ways: as it stands when `isInUnits` holds for the
 * scheme, otherwise grouped and written as rupees. An error belongs to one scheme, so one block
 * can show a message while its neighbours show none.
 */
const Scheme = ({ scheme, type }: { scheme: LoggedScheme; type: string }) => (
  <View style={styles.scheme}>
    {isMove(type) ? (
      <MovedSchemes from={scheme.schemeName} to={scheme.targetName} />
    ) : (
      <Text look="name">{scheme.schemeName}</Text>
    )}
    <Figures
      of={[
        isInUnits(scheme)
          ? { label: 'Units:', value: scheme.volume }
          : { label: 'Amount:', value: rupeesOf(grouped(scheme.volume)) },
        { label: 'Folio No.:', value: scheme.folioNo, look: 'aside' },
      ]}
    />
    {!!scheme.error && (
      <Text look="label" tone="danger">
        Message: {scheme.error}
      </Text>
    )}
  </View>
);

/** Orders that went to MFU together, and what became of them. */
export const MfuLogCard = memo(function MfuLogCard({ order }: { order: LoggedOrder }) {
  const { type, payPage } = order;
  // Either total may be empty; its line is then left out, so an order purely in units shows no
  // amount.
  const { amount, units } = loggedTotals(order);
  // Just the two selling types get the loss tone. A switch or an STP counts as a gain here, as
  // does a type that the table of tints does not know.
  const tone = type === 'redemption' || type === 'swp' ? 'loss' : 'gain';
  return (
    <Card>
      <View style={styles.head}>
        <Text look="title" style={styles.name}>
          {order.clientName}
        </Text>
        <Tag text={capitalize(type) || '-'} colour={tints[type] ?? colors.greyText} />
      </View>
      <View>
        <Text look="label">
          CAN:{order.can} | MOH: {order.moh}
        </Text>
        <Text look="label">Group Order No.: {order.number}</Text>
      </View>
      <FigureLine label="Order Status:" value={order.status} />
      <FigureLine label="Executed Date:" value={order.placedAt} look="aside" />
      {order.schemes.map((scheme, place) => (
        <Scheme key={place} scheme={scheme} type={type} />
      ))}
      {!!amount && <FigureLine label="Total Amount:" value={amount} tone={tone} look="total" />}
      {!!units && <FigureLine label="Total Units:" value={units} tone={tone} look="total" />}
      {!!payPage && (
        <CustomButton
          look="quiet"
          text="Payment Link"
          label={`Payment Link ${order.clientName}, ${amount}`}
          rightImage={ExternalLink}
          imageStyle={styles.redirect}
          onPress={() => openExchange(payPage)}
        />
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  name: { flexShrink: 1, minWidth: 0 },
  scheme: { gap: space.s, padding: space.m, borderRadius: corner.control, backgroundColor: '#00000008' },
  redirect: { width: 16, height: 16 },
});
