import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { isSound } from '@/components/messages';
import { Text } from '@/components/Text';
import type { Member } from '@/shared/invest/members';
import { space } from '@/theme/layout';

import { leaveFor } from '../parts/leaveFor';

import { statusColor, statusText, type Mandate } from './mandates';

interface Props {
  mandate: Mandate;
  member: Member;
}

export function MandateCard({ mandate, member }: Props) {
  const { page } = mandate;
  const sign = () => {
    if (isSound(page ? undefined : 'Link not available!')) leaveFor('BSE', page);
  };
  return (
    <Card>
      <View>
        <View style={styles.row}>
          <Text look="title" style={styles.bank}>
            {mandate.bank_name || 'Bank'}
          </Text>
          <Text look="figure">{mandate.bank_ac_no || '-'}</Text>
        </View>
        <View style={styles.row}>
          <Text look="label" style={styles.label}>
            Mandate Status
          </Text>
          <Text look="name" style={[styles.status, { color: statusColor(mandate) }]}>
            {statusText(mandate.status)}
          </Text>
        </View>
      </View>
      <Figures
        of={[
          { label: 'Mandate Id', value: mandate.mandate_id },
          { label: 'From', value: mandate.from_date },
          { label: 'To', value: mandate.to_date },
        ]}
      />
      <Text look="label">
        {[mandate.mandate_type, member.clientName, `Member Id ${member.memberId || '-'}`].filter(Boolean).join(' · ')}
      </Text>
      {mandate.isUnsigned && <CustomButton look="quiet" text="Auth Link" onPress={sign} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: space.m,
  },
  bank: { flexShrink: 1 },
  label: { flexShrink: 0 },
  status: { flexShrink: 1, textAlign: 'right' },
});
