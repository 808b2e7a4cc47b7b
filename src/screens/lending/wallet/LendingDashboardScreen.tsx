import Coins from 'lucide-react-native/icons/coins';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import UserRound from 'lucide-react-native/icons/user-round';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { allowsMotion } from '@/components/motion';
import { Page } from '@/components/Page';
import { refreshView } from '@/components/refreshView';
import { Text } from '@/components/Text';
import { TotalsCard, TotalsGrid } from '@/components/TotalsCard';
import { usePullAll } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { lendingInvestor } from '@/shared/partners/lending';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { pageMargin, space } from '@/theme/layout';
import { waitFor } from '@/utils/timing';

import { Banners } from '../Banners';
import { banners, lendingMaster } from '../questions';

import { AddFund, Withdraw } from './popUps';
import { lendingDashboard } from './wallet';

/** What the investor has lent and what it brings, the wallet, and the ways on. */
export function LendingDashboardScreen() {
  const fromOutside = { fromOutside: true };
  const master = useFresh(lendingMaster(), fromOutside);
  const investor = useFresh(lendingInvestor(), fromOutside);
  const figures = useFresh(lendingDashboard(), fromOutside);
  const features = useFresh(banners(), fromOutside);
  const { isPulled, pull } = usePullAll(master, investor, figures, features);
  const [popUp, setPopUp] = useState<'add' | 'withdraw'>();
  const [showsAbout, setShowsAbout] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const close = () => setPopUp(undefined);

  const showAbout = async () => {
    setShowsAbout(!showsAbout);
    if (showsAbout) return;
    await waitFor(0.3);
    scroll.current?.scrollToEnd({ animated: allowsMotion() });
  };
  const about = master.answer?.about;
  const known = figures.answer;
  const ink = inkOn(colors.white, colors.appPrimaryColor);
  return (
    <Page
      title="FMPP Dashboard"
      showRight
      rightIcon={UserRound}
      rightLabel="Personal Details"
      rightAction={() => void AppNavigator.navigate('LDCInvestorDetails')}
    >
      <ScrollView
        ref={scroll}
        contentContainerStyle={styles.page}
        refreshControl={refreshView({ refreshing: isPulled, onRefresh: pull })}
      >
        {figures.isMissing ? (
          <Unloaded what="Your figures" asked={figures} />
        ) : (
          <TotalsCard
            headline={{ label: 'Current Valuation', value: known?.valuation }}
            totals={[
              { label: 'Total Investment', value: known?.invested },
              { label: 'Expected Return', value: known?.expected },
              { label: 'Estimated Yield', value: known?.yield },
              { label: 'Open | Closed\nFMPPs', value: known?.schemes },
            ]}
            isLoading={!known}
          />
        )}
        <View style={styles.ways}>
          <CustomButton
            text="Invest in FMPP"
            image={Coins}
            imageStyle={{ tintColor: textOn(colors.appPrimaryColor) }}
            buttonStyle={styles.wide}
            onPress={() => void AppNavigator.navigate('LDCAddToCart')}
          />
          <CustomButton
            look="quiet"
            text="Cart"
            image={ShoppingCart}
            imageStyle={{ tintColor: ink }}
            buttonStyle={styles.way}
            onPress={() => void AppNavigator.navigate('LDCCreateInvestment')}
          />
        </View>
        <CustomButton
          look="quiet"
          text="My Investments"
          onPress={() => void AppNavigator.navigate('LDCInvestedSchemes')}
        />
        <Text look="title" role="heading" style={styles.heading}>
          Wallet Management
        </Text>
        {!figures.isMissing && (
          <TotalsGrid
            rows={[
              [{ label: 'Wallet Balance', value: known?.balanceText }],
              [
                { label: 'Total Added\nAmount', value: known?.added },
                { label: 'Total Withdrawal\nAmount', value: known?.withdrawn },
              ],
            ]}
            isLoading={!known}
          />
        )}
        <View style={styles.ways}>
          <CustomButton look="quiet" text="Add Fund" buttonStyle={styles.way} onPress={() => setPopUp('add')} />
          <CustomButton look="quiet" text="Withdraw" buttonStyle={styles.way} onPress={() => setPopUp('withdraw')} />
        </View>
        <CustomButton
          look="quiet"
          text="Transaction Logs"
          image={ReceiptText}
          imageStyle={{ tintColor: ink }}
          onPress={() => void AppNavigator.navigate('LDCWalletTransactions')}
        />
        <Banners banners={features.answer} />
        <CustomButton look="link" text="About FMPP" onPress={() => void showAbout()} />
        {showsAbout && master.isMissing && <Unloaded what="The text" asked={master} />}
        {showsAbout && about && (
          <View style={styles.about}>
            <Text look="title" role="heading" isCentered>
              {about.header}
            </Text>
            <Text look="body" tone="quiet">
              {about.detail}
            </Text>
          </View>
        )}
      </ScrollView>
      {popUp === 'add' && <AddFund onClose={close} />}
      {popUp === 'withdraw' && <Withdraw balance={known?.balance} onClose={close} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m, padding: pageMargin },
  ways: { flexDirection: 'row', gap: space.m },
  way: { flex: 1, paddingHorizontal: space.s },
  wide: { flex: 1.8, paddingHorizontal: space.s },
  heading: { marginTop: space.m },
  about: { gap: space.s },
});
