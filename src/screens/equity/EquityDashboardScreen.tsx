import Briefcase from 'lucide-react-native/icons/briefcase';
import Rocket from 'lucide-react-native/icons/rocket';
import UserRound from 'lucide-react-native/icons/user-round';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { TotalsCard } from '@/components/TotalsCard';
import { waitSignedIn } from '@/session/actions';
import { useAnswer, usePull, type Asked } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useAppReturn, useFresh } from '@/session/useReturn';
import { RowMenu, type MenuRow } from '@/shared/invest/RowMenu';
import { equityClient, isTrader } from '@/shared/partners/equity';
import { pageMargin, space } from '@/theme/layout';
import { rupees, type Amount } from '@/utils/money';

import { clientFunds, type Funds } from './funds/funds';
import { myHoldings } from './holdings/holdings';

/** Tells when more money lies there than a moment ago. */
function useArrival(withdrawable: Amount | undefined) {
  const known = useRef(withdrawable);
  useEffect(() => {
    if (!withdrawable) return;
    if (known.current && withdrawable.gt(known.current)) showToast('Amount added successfuly.');
    known.current = withdrawable;
  }, [withdrawable]);
}

const FundsCard = ({ funds }: { funds?: Funds }) => {
  const cash = funds?.availableCash;
  if (funds && !cash?.gte(0)) return null;
  const total = (label: string, amount: Amount | undefined) => ({ label, value: rupees(amount, 'paise', '') });
  return (
    <TotalsCard
      isLoading={!funds}
      headline={total('Available Cash', cash)}
      totals={[
        total('Available Margin', funds?.availableMargin),
        total('Opening Balance', funds?.openingBalance),
        total('Pay In', funds?.payInAmount),
        total('Pay Out', funds?.payOutAmount),
        total('Used Margin', funds?.usedMargin),
        total('Withdrawable Amount', funds?.withdrawalAmount),
      ]}
    />
  );
};

const Management = ({ funds }: { funds: Asked<Funds> }) => (
  <View style={styles.funds}>
    <Text look="title" role="heading">
      Fund Management
    </Text>
    {funds.isMissing ? <Unloaded what="Your funds" asked={funds} /> : <FundsCard funds={funds.answer} />}
    <CustomButton
      look="quiet"
      text="Withdraw"
      onPress={() => void AppNavigator.navigate('IPOAddWithdrawFund', { isWithdraw: true })}
    />
  </View>
);

const explore: MenuRow = {
  name: 'IPO Explore',
  note: "Explore the list of open, upcoming and applied IPO's.",
  picture: Rocket,
  open: () => void AppNavigator.navigate('IPOList'),
};

const ownRows = (holdings: readonly unknown[] | undefined): MenuRow[] => [
  { name: 'My Profile', picture: UserRound, open: () => void AppNavigator.navigate('MyProfile') },
  {
    name: holdings ? `My Holdings(${holdings.length})` : 'My Holdings',
    picture: Briefcase,
    open: () => void AppNavigator.navigate('IPOHoldings'),
  },
];

/** The investor's money and shares with the partner, and the way to new issues, which are open to everybody. */
export function EquityDashboardScreen() {
  const client = useAnswer(equityClient(), { kept: 'once' });
  const isCustomer = isTrader(client.answer);
  const returns = { fromOutside: true, again: String(isCustomer) };
  const funds = useFresh(isCustomer ? clientFunds() : undefined, returns);
  const holdings = useFresh(isCustomer ? myHoldings() : undefined, returns);
  const pulled = usePull(() => Promise.all([client, funds, holdings].map(({ askAgain }) => askAgain())));
  useArrival(funds.answer?.withdrawalAmount);
  useAppReturn(async () => {
    // Money that was just paid in takes a moment to arrive.
    if (await waitSignedIn(8)) void funds.askAgain();
  });
  return (
    <Page title="Dashboard">
      <RowMenu asked={pulled} rows={[explore, ...(isCustomer ? ownRows(holdings.answer) : [])]}>
        {isCustomer && <Management funds={funds} />}
        {client.isMissing && <Unloaded what="Your account" asked={client} />}
      </RowMenu>
    </Page>
  );
}

const styles = StyleSheet.create({ funds: { gap: space.m, paddingHorizontal: pageMargin, paddingVertical: space.m } });
