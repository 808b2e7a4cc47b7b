import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sendAct } from '@/api/questions';
import { AnswerList } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Figures } from '@/components/Figures';
import { commonError, showAlert, showAlertWithCustomActions, showToast, tellFailedAct } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { refetchAnswer, useAnswer, usePullAll } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { lendingInvestor, type LendingInvestor } from '@/shared/partners/lending';
import { passesByNow } from '@/shared/passesByNow';
import { askedFirst, evidenceIn, sendOnce } from '@/shared/sendOnce';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { pageMargin, shadow, space } from '@/theme/layout';
import { rupees, sumIn } from '@/utils/money';

import { silent, spoken } from '../questions';

import { balanceFault, entriesOf as itemsAsRead, investment, lendingCart, removal, type CartItem } from './cart';
import { CartCard } from './CartCard';
import { entriesOf, investments } from './investments';

const changedCart = 'Your cart has changed meanwhile, so nothing was invested. Please look at it once more.';

/** What waits to be invested. The ticked schemes are paid from the wallet together. */
export function LendingCheckoutScreen() {
  const wallet = { ...lendingInvestor(), words: silent };
  const cart = useAnswer(lendingCart(), { kept: 'session' });
  const investor = useAnswer(wallet, { kept: 'session' });
  const pulled = usePullAll(cart, investor);
  const [ticked, setTicked] = useState<readonly string[]>([]);
  // What is no longer in the cart cannot be invested.
  const chosen = cart.answer?.filter(({ id }) => ticked.includes(id)) ?? [];
  const total = sumIn(chosen.map(({ amount }) => amount));
  const refresh = () => Promise.all([refetchAnswer(lendingCart()), refetchAnswer(wallet)]);

  const untick = (id: string) => setTicked((before) => before.filter((one) => one !== id));
  const toggle = ({ id }: CartItem) => (ticked.includes(id) ? untick(id) : setTicked([...ticked, id]));

  const [remove, isRemoving] = useAction(['lending', 'remove'], async ({ id }: CartItem) => {
    untick(id);
    const told = await sendAct(removal(id));
    if (told.end === 'gone') return;
    if (told.end === 'accepted') showToast(told.answer);
    else tellFailedAct(told);
    await refresh();
  });
  const askToRemove = (item: CartItem) =>
    showAlertWithCustomActions({
      title: 'Delete Cart',
      message: 'Do you want delete this Cart?',
      actions: [{ text: 'Cancel' }, { text: 'Delete', style: 'destructive', onPress: () => remove(item) }],
    });

  const [invest, isInvesting] = useAction(['lending', 'invest'], async (items: readonly CartItem[], isInFront) => {
    const ids = items.map(({ id }) => id);
    const textOf = (some: readonly CartItem[]) =>
      JSON.stringify(itemsAsRead(some.filter(({ id }) => ids.includes(id))));
    const sent = await sendOnce(investment(ids), {
      subject: 'lending investment',
      what: 'Your investment',
      isWanted: isInFront,
      // The distributor may change the cart as well.
      async isAsSeen() {
        const present = await refetchAnswer({ ...lendingCart(), words: spoken });
        const isSame = present && textOf(present) === textOf(items);
        if (present && !isSame) showAlert({ title: 'Message', message: changedCart });
        return isSame ?? false;
      },
      evidence: askedFirst(evidenceIn(investments(), entriesOf)),
    });
    if (sent.end === 'gone' || sent.end === 'called off') return;
    if (sent.end === 'refused' || sent.end === 'lost') tellFailedAct(sent);
    else {
      setTicked([]);
      const message = (sent.end === 'accepted' && sent.answer) || 'Your investment has arrived.';
      showAlert({ title: 'Message', message });
      if (isInFront()) await AppNavigator.navigate('DuzOzeDashboard');
    }
    await refresh();
  });

  const [confirm, isChecking] = useAction(['lending', 'confirm'], async (_, isInFront) => {
    const purse = { ...lendingInvestor(), words: spoken };
    const faultOf = (known?: LendingInvestor | null) =>
      known === undefined ? commonError : balanceFault(known?.account_balance, total);
    if (!(await passesByNow(purse, faultOf, isInFront)) || !isInFront()) return;
    showAlert({
      title: 'Confirm Investment',
      message: `Do you want to invest in ${chosen.length} Scheme(s)?`,
      buttonCancel: 'Cancel',
      primaryButton: 'Confirm',
      action: () => invest(chosen),
    });
  });

  return (
    <Page title="Cart" isBusy={isRemoving || isChecking || isInvesting}>
      <AnswerList
        asked={{ ...cart, ...pulled }}
        items={cart.answer}
        keyExtractor={({ id }, place) => `${id} ${place}`}
        none="You haven't added schemes in Cart."
        what="Your cart"
        ListHeaderComponent={
          cart.answer?.length ? (
            <Text look="body" tone="quiet" isCentered>
              {`You have added ${cart.answer.length} scheme(s) in cart.\nSelect and confirm Investment Details`}
            </Text>
          ) : undefined
        }
        renderItem={({ item }) => (
          <CartCard
            item={item}
            isTicked={ticked.includes(item.id)}
            onPress={() => toggle(item)}
            onDelete={() => askToRemove(item)}
          />
        )}
      />
      {chosen.length > 0 && (
        <View style={styles.summary}>
          <Figures
            of={[
              { label: 'Total Investment Amount', value: rupees(total) },
              { label: 'Wallet Balance', value: rupees(investor.answer?.account_balance), tone: 'gain' },
            ]}
          />
          <CustomButton
            text="Confirm Investment"
            image={ShoppingCart}
            imageStyle={{ tintColor: textOn(colors.appPrimaryColor) }}
            onPress={confirm}
          />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  summary: { ...shadow.sheet, gap: space.m, padding: pageMargin, backgroundColor: colors.white },
});
