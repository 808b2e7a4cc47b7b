import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { passes } from '@/components/messages';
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
    if (passes(page ? undefined : 'Link not available!')) leaveFor('BSE', page);
  };
  return (
    <Card>
      <View>
        <Text look="title">{member.clientName}</Text>
        <Text look="label">Member Id {member.memberId || '-'}</Text>
      </View>
      <View style={styles.row}>
        <Text look="label" style={styles.label}>
          Mandate Status
        </Text>
        <Text look="name" style={[styles.status, { color: statusColor(mandate) }]}>
          {statusText(mandate.status)}
        </Text>
      </View>
      <Figures
        of={[
          { label: 'Mandate Id', value: mandate.mandate_id },
          { label: 'Type', value: mandate.mandate_type },
        ]}
      />
      <Figures
        of={[
          { label: 'From', value: mandate.from_date },
          { label: 'To', value: mandate.to_date },
        ]}
      />
      <Figures
        of={[
          { label: 'Bank', value: mandate.bank_name },
          { label: 'Number', value: mandate.bank_ac_no },
        ]}
      />
      {mandate.isUnsigned && <CustomButton look="quiet" text="Auth Link" onPress={sign} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: space.m,
  },
  label: { flexShrink: 0 },
  status: { flexShrink: 1, textAlign: 'right' },
});
