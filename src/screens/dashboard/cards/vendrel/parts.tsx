import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import type { LayoutProps } from '../../layoutProps';
import type { Looks } from '../looks';

import { balanceText, passbookPage, withdrawalPage } from './vendrel';

/** What every arrangement of the card is handed. */
export interface VendrelProps extends Pick<LayoutProps, 'vendrelData' | 'oldVendrelDate' | 'navigation'> {
  /** The balance is asked for. What is known of it stays in sight. */
  loading: boolean;
  /** It could not be loaded: this asks again. */
  askAgain?: () => Promise<unknown>;
  look: Looks['vendrel'];
}

/** The service's two pages. Their addresses come with the balance: without one there would be an empty page. */
export function pagesOf({ vendrelData, navigation, askAgain }: VendrelProps) {
  const open = (page: ReturnType<typeof withdrawalPage>) => () => {
    if (page.url) void navigation.navigate('VendrelWebView', page);
    else if (askAgain) void askAgain();
    else showToast('This page has not been loaded yet.');
  };
  return { openVendrel: open(withdrawalPage(vendrelData)), openPassbook: open(passbookPage(vendrelData)) };
}

interface BalanceProps extends Pick<VendrelProps, 'vendrelData' | 'oldVendrelDate' | 'loading' | 'askAgain'> {
  style: StyleProp<TextStyle> & { color: string };
}

export const Balance = ({ vendrelData, oldVendrelDate, loading, askAgain, style }: BalanceProps) => (
  <View style={styles.row}>
    {askAgain ? (
      <>
        <Text look="body" style={[style, textLooks.body]}>
          The balance could not be loaded.
        </Text>
        <CustomButton
          look="link"
          text="Try Again"
          textStyle={[styles.underlined, { color: style.color }]}
          onPress={() => void askAgain()}
        />
      </>
    ) : (
      <FittingText style={[textLooks.lead, styles.balance, style]} numberOfLines={1}>
        {balanceText(vendrelData)}
      </FittingText>
    )}
    {loading && <ActivityIndicator size="small" color={style.color} accessibilityLabel="Loading" />}
    {!!oldVendrelDate && (
      <Text look="note" style={[style, textLooks.note, styles.date]}>
        Last Updated On: {oldVendrelDate}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  balance: { maxWidth: '100%' },
  // Beside it a card has its decoration.
  date: { width: '65%' },
  underlined: { textDecorationLine: 'underline' },
});
