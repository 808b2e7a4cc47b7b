import { memo, useMemo, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import sipAmount from '@/assets/images/dashboard/sip-logo-amount.svg';
import sipCount from '@/assets/images/dashboard/sip-logo-count.svg';
import { MFInfoView } from '@/components/MFInfoView';
import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import type { FamilyLiveSIPSummary } from '@/utils/reports';

import type { LayoutProps } from '../../layoutProps';
import type { Looks } from '../looks';

import { familyReport, liveSIPStrip, liveSIPTab } from './familyReport';
import type { FamilyViewProps } from './parts';

interface Props extends Pick<LayoutProps, 'familyMFReport' | 'navigation'> {
  liveFamilySIP: FamilyLiveSIPSummary & { liveSIPLoading: boolean };
  isLoading: boolean;
  look: Looks['familyReport'];
  /** How the layout arranges the card. */
  Arrangement: ComponentType<FamilyViewProps>;
}

interface StripProps {
  strip: NonNullable<ReturnType<typeof liveSIPStrip>>;
  isLoading: boolean;
  onPress: () => void;
}

const LiveSIPStrip = ({ strip, isLoading, onPress }: StripProps) => (
  <View style={styles.strip}>
    <MFInfoView
      image={sipAmount}
      imageColor={colors.appPrimaryColor}
      title={strip.amountTitle}
      value={strip.amount}
      isLoading={isLoading}
      onPress={onPress}
    />
    <MFInfoView
      image={sipCount}
      imageColor={colors.appPrimaryColor}
      title={strip.countTitle}
      value={String(strip.count)}
      isLoading={isLoading}
      onPress={onPress}
      viewStyles={styles.right}
    />
  </View>
);

/** The family's money at a glance, and the way into the portfolio. */
export const FamilyMFReport = memo(function FamilyMFReport({
  familyMFReport,
  navigation,
  liveFamilySIP,
  isLoading,
  look,
  Arrangement,
}: Props) {
  // The brand's colours are part of what a look says.
  const brandColors = useAppState((state) => state.brandColors);
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const report = useMemo(() => familyReport(familyMFReport, look), [familyMFReport, look, brandColors]);
  const strip = liveSIPStrip(liveFamilySIP, look.hasLiveSIPs);
  return (
    <Arrangement
      report={report}
      look={look}
      isWaiting={isLoading}
      openReport={() => navigation.navigate('Portfolio')}
      liveSIPs={
        strip && (
          <LiveSIPStrip
            strip={strip}
            isLoading={liveFamilySIP.liveSIPLoading && liveFamilySIP.familyTotalSipCount === undefined}
            onPress={() => navigation.navigate('Portfolio', { gotTo: liveSIPTab })}
          />
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.lightgrey },
  right: { borderLeftWidth: 1, borderColor: colors.lightgrey },
});
