import { StyleSheet } from 'react-native';

import { appVersion } from '@/api/headers';
import { Text } from '@/components/Text';
import type { AskedRecord } from '@/session/investorRecord';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';
import { getDateAndTime } from '@/utils/dates';

/** Stands below a report that the phone keeps, and says how old its figures are. */
export function VersionLine({ report: { askedAt, confirmedAt } }: { report: AskedRecord<unknown> }) {
  const moment = confirmedAt || askedAt;
  return (
    <Text look="note" style={styles.line}>
      Version: {appVersion} {moment > 0 && `Last Updated On: ${getDateAndTime(new Date(moment))}`}
    </Text>
  );
}

/** For what shows no day as long as it is new: says how old it is once nothing newer could be loaded. */
export const AgeLine = ({ report }: { report: AskedRecord<unknown> }) =>
  report.isLost && report.answer !== undefined && <VersionLine report={report} />;

const styles = StyleSheet.create({
  line: { padding: space.xs, textAlign: 'center', backgroundColor: ground.page },
});
