import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { ChoiceButtons } from '@/components/ChoiceButtons';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FigureLine } from '@/components/Figures';
import { usePageCover } from '@/components/Page';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { AppNavigator, useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { formRoom, space } from '@/theme/layout';

import { ResultSheet } from '../ResultSheet';

import { Charges } from './Charges';
import { HoldingPage } from './HoldingPage';
import type { Holding } from './holdings';
import { isTooMany, orderTypes, saleChecks, type SaleDraft } from './sale';
import { saleTitle, useSale } from './useSale';

function SaleForm({ holding }: { holding: Holding }) {
  const { symbol, exchange, quantity: held } = holding;
  const [draft, setDraft] = useState<SaleDraft>({ quantity: '1', price: '', afterMarket: false });
  const change = (changed: Partial<SaleDraft>) => setDraft((now) => ({ ...now, ...changed }));
  const { place, isPlacing, outcome, close } = useSale(holding);
  const { told, tell } = useChecks(saleChecks(draft, holding));
  usePageCover(isPlacing);
  return (
    <FaultArea value={told}>
      <FormCard>
        <View style={styles.head}>
          <View style={styles.name}>
            <Text look="title">{symbol}</Text>
            {!!exchange && <Tag text={exchange} colour={colors.greyText} />}
          </View>
          <FigureLine label="Product Type" value="Delivery" />
        </View>
        <ChoiceButtons
          name="orderType"
          title="Order Type"
          options={orderTypes}
          textOf={(type) => type}
          chosen={draft.type}
          onChoose={(type) => change({ type })}
        />
        <AmountField
          name="quantity"
          header="Quantity"
          placeHolder="Enter quantity"
          isMoney={false}
          value={draft.quantity}
          onChangeText={(quantity) => change({ quantity })}
        />
        {isTooMany(draft, held) && (
          <Text look="label" tone="danger">
            Available QTY - {held?.toString()}
          </Text>
        )}
        {draft.type === 'Limit' && (
          <AmountField name="price" header="Price" value={draft.price} onChangeText={(price) => change({ price })} />
        )}
        <TickBox
          text="After Market Order"
          isTicked={draft.afterMarket}
          onChange={(afterMarket) => change({ afterMarket })}
        />
        {draft.type === 'Limit' && <Charges draft={draft} holding={holding} />}
      </FormCard>
      <CustomButton
        text="PLACE SELL ORDER"
        isLoading={isPlacing}
        disabled={isPlacing}
        onPress={() => place({ draft, tell })}
      />
      {outcome && (
        <ResultSheet
          outcome={outcome}
          title={saleTitle}
          onClose={() => {
            close();
            void AppNavigator.navigate('IPOHoldings', { screen: 1 });
          }}
        />
      )}
    </FaultArea>
  );
}

/** Where the investor says how many shares go, and at what price. */
export function ShareSaleScreen() {
  const { id = '' } = useParams('BuySellHoldin');
  return (
    <HoldingPage title="Sell & Exit" id={id}>
      {(holding) => <SaleForm key={id} holding={holding} />}
    </HoldingPage>
  );
}

const styles = StyleSheet.create({
  head: { ...formRoom, gap: space.s },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
});
