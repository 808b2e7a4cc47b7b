import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { SuccessPopUp } from '@/components/investWidgets';
import { Page } from '@/components/Page';
import { refreshView } from '@/components/refreshView';
import type { Member } from '@/shared/invest/members';
import { pageMargin, space } from '@/theme/layout';

import type { Exchange } from '../exchanges/exchange';

import { useCartButton } from './cart';
import type { AddToCart } from './useAddToCart';

interface FrameProps extends ComponentProps<typeof Page> {
  order: Pick<AddToCart, 'isSending' | 'isAdded'>;
  /** Asks again for what the form knows. */
  onRefresh?: () => void;
}

export const WordOfSuccess = ({ order }: Pick<FrameProps, 'order'>) =>
  order.isAdded && <SuccessPopUp showPopUp message="Added to cart successfully." />;

/** The page of an order form, and the word that the order is in the cart. */
export const OrderFrame = ({ order, onRefresh, children, ...page }: PropsWithChildren<FrameProps>) => (
  <Page isBusy={order.isSending} {...page}>
    <FormScroll contentContainerStyle={styles.form} refreshControl={onRefresh && refreshView({ onRefresh })}>
      {children}
    </FormScroll>
    <WordOfSuccess order={order} />
  </Page>
);

interface Props {
  title: string;
  exchange: Exchange;
  member: Member;
  order: AddToCart;
}

export function OrderPage({ title, exchange, member, order, children }: PropsWithChildren<Props>) {
  const cart = useCartButton(exchange, member);
  return (
    <OrderFrame title={title} order={order} {...cart}>
      {children}
    </OrderFrame>
  );
}

const styles = StyleSheet.create({ form: { padding: pageMargin, gap: space.l } });
