import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Figure, Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { rupeesOf } from '@/utils/money';

import { liveSIPsOf, type LiveSIPRecord } from './liveSIP';
import { MemberTab } from './MemberTab';

const SIPCard = memo(function SIPCard({ item: sip }: { item: LiveSIPRecord }) {
  return (
    <Card>
      <View>
        <Text look="title">{sip.sip_name}</Text>
        <Text look="label">Folio Number {sip.FolioNumber}</Text>
      </View>
      <Figures
        of={[
          { label: 'Total Amount Invested:', value: rupeesOf(sip.amount) },
          { label: 'Current Value:', value: rupeesOf(sip.cur_val) },
        ]}
      />
      <Figures
        of={[
          { label: 'SIP Start Date:', value: sip.sdateShow },
          { label: 'SIP End Date:', value: sip.edateShow },
        ]}
      />
      {sip.previous_sip.length > 0 && (
        <View style={styles.months}>
          {sip.previous_sip.map(({ monthName, sip_amount }, place) => (
            <Figure key={place} label={monthName} value={rupeesOf(sip_amount)} place={1} />
          ))}
        </View>
      )}
    </Card>
  );
});

export const LiveSIPTab = ({ isShown }: { isShown: boolean }) => (
  <MemberTab
    isShown={isShown}
    questionFor={liveSIPsOf}
    row={SIPCard}
    nothing="No Live SIP data available."
    what="The live SIPs"
  />
);

const styles = StyleSheet.create({
  months: {
    flexDirection: 'row',
    gap: space.xs,
    paddingTop: space.m,
    borderTopWidth: 1,
    borderTopColor: colors.greyButtonBackground,
  },
});
