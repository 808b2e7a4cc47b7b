import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AmountField } from '@/components/AmountField';
import { CustomImageButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FaultArea, FieldFault, useChecks } from '@/components/FieldFault';
import { usePageCover } from '@/components/Page';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { TotalsCard } from '@/components/TotalsCard';
import { AppNavigator, useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, formRoom, space } from '@/theme/layout';

import { ResultSheet } from '../ResultSheet';
import { SubmitWithTerms } from '../SubmitWithTerms';

import {
  bidChecks,
  isTooMuch,
  newDraft,
  payableOf,
  priceFault,
  quantityOf,
  shownPayable,
  type BidDraft,
} from './checkout';
import { IssueName } from './IssueCard';
import { IssuePage } from './IssuePage';
import { priceBand, type Issue } from './issues';
import { bidTitle, useBid } from './useBid';

declare module '@/session/routes' {
  interface RouteParams {
    IPOCheckout: { symbol: string };
  }
}

interface LotsProps {
  lots: number;
  lotSize?: number;
  onChange: (lots: number) => void;
}

const Lots = ({ lots, lotSize = 0, onChange }: LotsProps) => {
  const tint = { tintColor: inkOn(colors.white, colors.appPrimaryColor) };
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text look="name">Lots</Text>
        {lotSize > 0 && <Text look="label">{`Total quantity - ${lotSize} X ${lots}`}</Text>}
      </View>
      <View style={styles.stepper}>
        <CustomImageButton label="One lot less" image={Minus} imageStyle={tint} onPress={() => onChange(lots - 1)} />
        <Text look="figure" style={styles.lots} aria-live="polite">
          {lots}
        </Text>
        <CustomImageButton label="One lot more" image={Plus} imageStyle={tint} onPress={() => onChange(lots + 1)} />
      </View>
    </View>
  );
};

function BidForm({ issue }: { issue: Issue }) {
  const [draft, setDraft] = useState(() => newDraft(issue));
  const change = (changed: Partial<BidDraft>) => setDraft((now) => ({ ...now, ...changed }));
  const { place, isPlacing, outcome, close } = useBid(issue);
  const { told, pass } = useChecks(bidChecks(draft, issue));
  usePageCover(isPlacing);
  const { lots, atCutoff, price, upi, isTicked } = draft;
  const payable = payableOf(draft, issue);
  const outside = !atCutoff && priceFault(draft, issue) !== undefined;
  return (
    <FaultArea value={told}>
      <IssueName issue={issue} />
      <TotalsCard
        headline={{ label: 'Payable Amount', value: shownPayable(payable), tone: isTooMuch(payable) ? 'loss' : 'gain' }}
        totals={[
          { label: 'Quantity', value: quantityOf(draft, issue) },
          { label: 'Apply as', value: 'Individual' },
        ]}
      />
      {isTooMuch(payable) && (
        <Text look="label" tone="danger">
          Amount should be less than 5Lakhs
        </Text>
      )}
      <FormCard>
        <Lots lots={lots} lotSize={issue.lotSize} onChange={(wanted) => change({ lots: Math.max(1, wanted) })} />
        <FieldFault of="lots" />
        <AmountField
          name="price"
          header="Bid price"
          value={price}
          editable={!atCutoff}
          showBottomText
          bottomText={`Between - ${priceBand(issue)}`}
          headingStyle={outside && { color: colors.newRed }}
          onChangeText={(typed) => change({ price: typed })}
        />
        <TickBox
          text="At cutoff price"
          isTicked={atCutoff}
          onChange={(isOn) => change({ atCutoff: isOn, price: issue.maxPrice })}
        />
        <CustomTextInput
          name="upi"
          header="Enter UPI ID"
          placeHolder="name@bank"
          keyboardType="email-address"
          value={upi}
          onChangeText={(typed) => change({ upi: typed })}
        />
      </FormCard>
      <SubmitWithTerms
        isTicked={isTicked}
        onTick={(isOn) => change({ isTicked: isOn })}
        isBusy={isPlacing}
        onSubmit={() => pass() && place(draft)}
      />
      {outcome && (
        <ResultSheet
          outcome={outcome}
          title={bidTitle}
          note={'UPI request may take up to 24 hours\nfrom application.'}
          onClose={() => {
            close();
            void AppNavigator.navigate('IPOList', { screen: 2 });
          }}
        />
      )}
    </FaultArea>
  );
}

/** Where the investor says how many shares, at what price and from which account. */
export function IpoCheckoutScreen() {
  const { symbol = '' } = useParams('IPOCheckout');
  return (
    <IssuePage title="Add IPO Bid" symbol={symbol}>
      {(issue) => <BidForm key={symbol} issue={issue} />}
    </IssuePage>
  );
}

const styles = StyleSheet.create({
  row: { ...formRoom, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  names: { flex: 1 },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: corner.control,
    backgroundColor: colors.lightBackgroundGrey,
  },
  lots: { minWidth: space.xxl, textAlign: 'center' },
});
