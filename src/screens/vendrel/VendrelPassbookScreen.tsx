import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, Text, View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { formOf } from '@/api/form';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { Loader } from '@/components/loaders';
import { toastForFailure } from '@/components/messages';
import { NavigationBar } from '@/components/NavigationBar';
import { Picture } from '@/components/Picture';
import { refreshView } from '@/components/refreshView';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { useParams } from '@/session/navigator';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { colors } from '@/theme/colors';
import { listOf } from '@/utils/lists';

import { passbookRow, type PassbookEntry } from './passbook';
import { vendrelStyles } from './vendrelStyles';

declare module '@/session/routes' {
  interface RouteParams {
    VendrelPassbook: { vendrelData?: { folio?: string } };
  }
}

async function loadPassbook(arnId: number, clientId: number, folio?: string): Promise<PassbookEntry[]> {
  const { data: reply } = await ask({ url: API_URLS.vendrelPassbook, data: formOf({ arnId, clientId, folio }) });
  if (!reply.status) throw new Refusal(reply.msg);
  return listOf(reply.data);
}

function Entry({ entry }: { entry: PassbookEntry }) {
  const styles = vendrelStyles();
  const { isWithdrawal, isPaid, label, amount, status, time } = passbookRow(entry);
  return (
    <View style={styles.entry}>
      <View style={styles.circle}>
        <Picture source={isWithdrawal ? withdrawal : invest} tintColor={colors.appPrimaryColor} style={styles.icon} />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.amount}>{amount}</Text>
        </View>
        <View style={styles.line}>
          <Text style={[styles.status, isPaid ? styles.paid : styles.pending]}>{status}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
      </View>
    </View>
  );
}

/** What went into the investor's instant-withdrawal folio and out of it. */
export function VendrelPassbookScreen() {
  const styles = vendrelStyles();
  const folio = useParams('VendrelPassbook').vendrelData?.folio;
  const [arnID, clientID] = [getArnIDforAPI(), getClientIDforAPI()];
  const [refreshing, setRefreshing] = useState(false);
  const passbook = useQuery({
    queryKey: [arnID, clientID, 'vendrelPassbook', folio],
    queryFn: () => loadPassbook(arnID, clientID, folio),
    meta: { onFailure: toastForFailure },
    gcTime: 0,
  });
  const loading = passbook.isFetching && !refreshing;
  // What could not be read is not told as nothing.
  const emptyText = passbook.data
    ? 'No transactions available.'
    : 'Your transactions could not be loaded. Pull down to try again.';

  const onRefresh = async () => {
    setRefreshing(true);
    await passbook.refetch();
    setRefreshing(false);
  };

  return (
    <SafeAreaComponent>
      <NavigationBar title="Passbook" />
      <View style={styles.page}>
        <FlatList
          data={passbook.data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <Entry entry={item} />}
          ListEmptyComponent={loading ? null : <Text style={styles.empty}>{emptyText}</Text>}
          contentContainerStyle={styles.list}
          refreshControl={refreshView({ refreshing, onRefresh })}
        />
        {loading && <Loader />}
      </View>
    </SafeAreaComponent>
  );
}
