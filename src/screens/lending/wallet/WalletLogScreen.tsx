import ArrowDownLeft from 'lucide-react-native/icons/arrow-down-left';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import Copy from 'lucide-react-native/icons/copy';
import { Pressable, StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { CustomImageButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { showToast } from '@/components/messages';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { duzozePaymentTypes as types } from '@/config/tables/duzoze';
import { copyText } from '@/platform/clipboard';
import { useParams } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { textTones, type TextTone } from '@/theme/text';
import { rupees } from '@/utils/money';

import { Tag } from '@/components/Tag';

import { colourOfStatus, timeText, walletLog, type WalletTransaction } from './wallet';

declare module '@/session/routes' {
  interface RouteParams {
    LDCWalletTransactions: { performedTransaction?: boolean } | undefined;
  }
}

const tenSeconds = 10_000;

const directions: Record<string, { tone: TextTone; arrow: typeof ArrowUpRight }> = {
  [types.PAYIN]: { tone: 'gain', arrow: ArrowDownLeft },
  [types.PAYOUT]: { tone: 'loss', arrow: ArrowUpRight },
};

async function copy(orderId: string) {
  if (await copyText(orderId)) showToast(`Transaction copied to clipboard:\n${orderId}`);
}

function Transaction({ transaction }: { transaction: WalletTransaction }) {
  const { orderId, amount, paymentType, status, createdAt } = transaction;
  const { tone, arrow } = directions[paymentType] ?? { tone: 'plain' };
  const copyId = orderId ? () => void copy(orderId) : undefined;
  return (
    <Pressable accessible={false} tabIndex={-1} onLongPress={copyId}>
      <Card style={styles.card}>
        <View style={styles.row}>
          <Text look="label" style={styles.id}>
            Transaction Id: {orderId || '-'}
          </Text>
          {copyId && (
            <CustomImageButton label={`Copy ${orderId}`} image={Copy} imageStyle={styles.copy} onPress={copyId} />
          )}
        </View>
        <View style={styles.row}>
          <Text look="total" tone={tone}>
            {rupees(amount)}
          </Text>
          <View style={styles.type}>
            <Text look="name" tone={tone}>
              {paymentType}
            </Text>
            {arrow && <Picture source={arrow} tintColor={textTones[tone]()} style={styles.arrow} />}
          </View>
        </View>
        <View style={styles.row}>
          <Text look="label">{timeText(createdAt)}</Text>
          {!!status && <Tag text={status} colour={colourOfStatus(status)} />}
        </View>
      </Card>
    </Pressable>
  );
}

/** What went into the wallet and out of it. After a payment or a withdrawal it follows by itself. */
export function WalletLogScreen() {
  const { performedTransaction } = useParams('LDCWalletTransactions');
  const log = useFresh(walletLog(), { fromOutside: true, every: performedTransaction ? tenSeconds : 0 });
  return (
    <Page title="Transaction Log">
      <AnswerList
        asked={log}
        items={log.answer}
        keyExtractor={({ orderId }, place) => `${orderId} ${place}`}
        renderItem={({ item }) => <Transaction transaction={item} />}
        none="No Wallet Transactions Available."
        what="Your transactions"
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  id: { flexShrink: 1 },
  copy: { width: 18, height: 18, tintColor: colors.greyText },
  type: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  arrow: { width: 20, height: 20 },
});
