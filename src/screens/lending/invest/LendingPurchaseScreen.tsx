import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { CardShapes, Nothing, Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FormScroll } from '@/components/FormScroll';
import { SuccessPopUp } from '@/components/investWidgets';
import { Page } from '@/components/Page';
import { refreshView } from '@/components/refreshView';
import { Text } from '@/components/Text';
import { Toggle } from '@/components/Toggle';
import { refetchAnswer, usePullAll } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { lendingInvestor } from '@/shared/partners/lending';
import { evidenceIn, sendOnce } from '@/shared/sendOnce';
import { useAdding } from '@/shared/useAdding';
import { pageMargin, space } from '@/theme/layout';
import { rupees } from '@/utils/money';

import { limitsOf, termsOf } from '../figures';
import { lendingSchemes } from '../questions';
import { UnfoldingCard } from '../UnfoldingCard';

import { addition, cartItemFault, entriesOf, lendingCart, type Addition } from './cart';

const nothingTyped = { schemeId: '', amount: '', renews: false };

/** Puts a scheme with an amount into the lending cart. */
export function LendingPurchaseScreen() {
  const schemes = useFresh(lendingSchemes());
  const investor = useFresh(lendingInvestor());
  const cart = useFresh(lendingCart());
  const pulled = usePullAll(schemes, investor, cart);
  const [draft, setDraft] = useState(nothingTyped);
  const { schemeId, amount, renews } = draft;
  const chosen = schemes.answer?.find(({ id }) => id === schemeId);
  const { told, pass } = useChecks(chosen ? [['amount', cartItemFault({ scheme: chosen, amount })]] : []);
  const change = (changes: Partial<typeof draft>) => setDraft((before) => ({ ...before, ...changes }));

  const adding = useAdding<Addition>({
    exchange: 'lending',
    send: (order) =>
      sendOnce(addition(order), {
        subject: `lending cart ${order.scheme.id}`,
        what: 'Your scheme',
        evidence: evidenceIn(lendingCart(), entriesOf),
        isForCart: true,
        funds: [order.scheme.schemeName],
      }),
    onAdded() {
      setDraft(nothingTyped);
      void refetchAnswer(lendingCart());
    },
    seconds: 2,
    next: () => AppNavigator.navigate('LDCCreateInvestment'),
  });
  const openCart = () => void AppNavigator.navigate('LDCCreateInvestment');

  return (
    <Page
      title="Invest in FMPP"
      isBusy={adding.isSending}
      showRight
      rightIcon={ShoppingCart}
      rightLabel="Cart"
      rightAction={openCart}
      showRightNotification
      showNotificationCount={cart.answer !== undefined}
      notificationCount={cart.answer?.length}
    >
      <FormScroll
        contentContainerStyle={styles.page}
        refreshControl={refreshView({ refreshing: pulled.isPulled, onRefresh: pulled.pull })}
      >
        {schemes.answer?.map((scheme) => (
          <UnfoldingCard
            key={scheme.id}
            title={scheme.schemeName}
            note={scheme.platform}
            figures={[termsOf(scheme), limitsOf(scheme)]}
            isFaded={schemeId !== '' && scheme.id !== schemeId}
            onPress={() => change({ schemeId: scheme.id === schemeId ? '' : scheme.id })}
            panel={
              scheme === chosen && (
                <FaultArea value={told}>
                  <Text look="body">
                    Available Balance: <Text look="title">{rupees(investor.answer?.account_balance)}</Text>
                  </Text>
                  <AmountField
                    header="Investment Amount"
                    placeHolder="Amount"
                    value={amount}
                    onChangeText={(typed) => change({ amount: typed })}
                  />
                  <View style={styles.renewal}>
                    <Text look="body">Auto Renewal</Text>
                    <Toggle label="Auto Renewal" isOn={renews} onChange={(isOn) => change({ renews: isOn })} />
                  </View>
                  <CustomButton text="Add to Cart" onPress={() => pass() && adding.add({ scheme, amount, renews })} />
                </FaultArea>
              )
            }
          />
        ))}
        {schemes.answer?.length === 0 && <Nothing text="No schemes are offered at present." />}
        {!schemes.answer && (schemes.isMissing ? <Unloaded what="The schemes" asked={schemes} /> : <CardShapes />)}
      </FormScroll>
      {adding.isAdded && <SuccessPopUp showPopUp message="Added to cart successfully." />}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m, padding: pageMargin },
  renewal: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
