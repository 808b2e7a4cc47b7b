import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { SuccessPopUp } from '@/components/investWidgets';
import { Page } from '@/components/Page';
import type { Member } from '@/shared/invest/members';
import { pageMargin, space } from '@/theme/layout';

import type { Exchange } from '../exchanges/exchange';

import { cartButton } from './cart';
import type { AddToCart } from './useAddToCart';

interface Props {
  title: string;
  exchange: Exchange;
  member: Member;
  order: AddToCart;
}

/** The page of an order form: the cart in its bar, and the word that the order is in it. */
export const OrderPage = ({ title, exchange, member, order, children }: PropsWithChildren<Props>) => (
  <Page title={title} isBusy={order.isSending} {...cartButton(exchange, order.cart, { clientID: member.clientId })}>
    <FormScroll contentContainerStyle={styles.form}>{children}</FormScroll>
    {order.isAdded && <SuccessPopUp showPopUp message="Added to cart successfully." />}
  </Page>
);

const styles = StyleSheet.create({ form: { padding: pageMargin, gap: space.l } });
