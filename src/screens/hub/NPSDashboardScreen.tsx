import AdditionalPurchase from 'lucide-react-native/icons/hand-coins';
import Registration from 'lucide-react-native/icons/user-plus';
import SIP from 'lucide-react-native/icons/calendar-sync';
import Transactions from 'lucide-react-native/icons/receipt-text';
import { StyleSheet, View } from 'react-native';

import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import type { PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { isIOS } from '@/config/build';
import { AppNavigator, useParams } from '@/session/navigator';
import { RowMenu } from '@/shared/invest/RowMenu';
import type { NpsLinks } from '@/shared/invest/waysToInvest';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, pageMargin, space } from '@/theme/layout';

declare module '@/session/routes' {
  interface RouteParams {
    NPSDashboard: { npsData: NpsLinks };
  }
}

const pages: { name: string; picture: PictureSource; link: keyof NpsLinks }[] = [
  { name: 'Subscriber Registration Form', picture: Registration, link: 'subscriberLink' },
  {
    name: 'Subsequent Contribution NPS\nAdditional Purchase',
    picture: AdditionalPurchase,
    link: 'npsAdditionalPurchaseLink',
  },
  { name: isIOS ? 'NPS SIP - Invest in SIPs' : 'NPS SIP\nInvest in SIPs', picture: SIP, link: 'npsSIPLink' },
];

const soon = {
  name: 'Transaction details',
  picture: Transactions,
  open: () => showToast('This feature is coming very soon...'),
};

/** The distributor's pages of the National Pension System. */
export function NPSDashboardScreen() {
  const { npsData } = useParams('NPSDashboard');
  const styles = useStyles();
  const rows = pages.map(({ name, picture, link }) => ({
    name,
    picture,
    open() {
      const url = npsData?.[link];
      if (url) void AppNavigator.navigate('WebView', { title: name.replace('\n', ' - '), url });
      else showToast('This page is not available at present.');
    },
  }));
  return (
    <Page title="National Pension System (NPS)">
      <RowMenu rows={isIOS ? rows : [...rows, soon]}>
        <View style={styles.band}>
          <Text look="title" style={styles.text}>
            Welcome to eNPS Portal
          </Text>
          <Text look="body" style={styles.text}>
            Save today for your Post Retirement Life
          </Text>
        </View>
      </RowMenu>
    </Page>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    band: {
      alignItems: 'center',
      gap: space.xs,
      marginTop: space.m,
      marginHorizontal: pageMargin,
      padding: space.xl,
      borderRadius: corner.card,
      backgroundColor: colors.appPrimaryColor,
    },
    text: { color: textOn(colors.appPrimaryColor), textAlign: 'center' },
  }),
);
