import { StyleSheet, View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import { Nothing } from '@/components/Answers';
import { Figures } from '@/components/Figures';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ownColor } from '@/theme/chartColors';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, shadow, space } from '@/theme/layout';
import { getShortCode } from '@/utils/reports';

import { SectionTotal } from './SectionTotal';
import type { ReportType, WealthAssetRow, WealthSection } from './wealthReport';

export interface WealthViewProps {
  sections: WealthSection[];
  openDetail: (asset: WealthAssetRow, kind: ReportType) => void;
}

/** The platform's colour, as dark as the badge's white letters need it. */
const badgeColor = ({ ColourCode, type }: WealthAssetRow) =>
  /^#[0-9a-f]{6}$/i.test(ColourCode) ? inkOn(colors.white, ColourCode) : ownColor(type);

const WealthListRow = ({ asset, figures, onPress }: WealthSection['rows'][number] & { onPress: () => void }) => (
  <Touchable style={styles.row} onPress={onPress}>
    <View style={[styles.badge, { backgroundColor: badgeColor(asset) }]} aria-hidden>
      <Text look="title" style={styles.code}>
        {getShortCode(asset.type)}
      </Text>
    </View>
    <View style={styles.content}>
      <View style={styles.titleRow}>
        <Text look="name" style={styles.title}>
          {asset.type}
        </Text>
        <Picture source={nextArrow} style={styles.next} tintColor={colors.greyText} />
      </View>
      <Figures of={figures} />
    </View>
  </Touchable>
);

/** Each kind of wealth with its total and a row for each class. */
export const DefaultWealthReport = ({ sections, openDetail }: WealthViewProps) =>
  sections.map(({ kind, title, totals, rows, none }) => (
    <View key={kind} style={styles.section}>
      <SectionTotal
        title={title}
        totals={totals}
        color={kind === 'insurance' ? colors.appSecondryColor : colors.appPrimaryColor}
      />
      {rows.map((row, place) => (
        <WealthListRow key={place} {...row} onPress={() => openDetail(row.asset, kind)} />
      ))}
      {rows.length === 0 && <Nothing text={none} />}
    </View>
  ));

const styles = StyleSheet.create({
  section: { gap: space.s, paddingTop: space.s },
  row: { ...shadow.card, flexDirection: 'row', borderRadius: corner.card, backgroundColor: colors.white },
  badge: {
    width: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: corner.card,
    borderBottomLeftRadius: corner.card,
  },
  code: { color: colors.white },
  content: { flex: 1, gap: space.s, padding: space.m },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1 },
  next: { width: 16, height: 16 },
});
