import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { Card } from '@/components/Card';
import { asides, FigureLine, FigureRows } from '@/components/Figures';
import { InitialBadge } from '@/components/InitialBadge';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { TotalsGrid } from '@/components/TotalsCard';
import { useFamilyAnswer } from '@/session/investorRecord';
import { useParams } from '@/session/navigator';
import type { FamilyMember } from '@/shared/family/members';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { assetDetails, type AssetDetail, type AssetRoute } from './details';
import { holdingsOf, knownHeader, type Holding } from './holdings';

export interface AssetDetailParams {
  member: FamilyMember;
  /** The first figures of the header, as the wealth report's row has them. */
  known?: string[];
}

declare module '@/session/routes' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface RouteParams extends Record<AssetRoute, AssetDetailParams> {}
}

const AssetCard = ({ holding: { lines, rows, foot } }: { holding: Holding }) => (
  <Card>
    <View>
      {lines.map(({ label, value }, place) => (
        <Text key={place} look="label">
          {label}
          <Text look={place ? 'name' : 'title'} tone={place ? 'plain' : 'brand'}>
            {value}
          </Text>
        </Text>
      ))}
    </View>
    <FigureRows of={rows.map((row, place) => (place ? asides(row) : row))} areFirst />
    {foot.length > 0 && (
      <View style={styles.foot}>
        {foot.map((figure, place) => (
          <View key={figure.label} style={[styles.half, place > 0 && styles.right]}>
            <FigureLine {...figure} />
          </View>
        ))}
      </View>
    )}
  </Card>
);

/** What a member has of one class of assets: its totals, and a card for each holding, policy or loan. */
function AssetDetailScreen({ route, detail }: { route: AssetRoute; detail: AssetDetail }) {
  const { member, known } = useParams(route);
  const asked = useFamilyAnswer(holdingsOf(detail, member.ID));
  const totals = asked.answer?.header ?? knownHeader(detail, known);
  return (
    <Page title={detail.title}>
      <AnswerList
        asked={asked}
        items={asked.answer?.holdings}
        renderItem={({ item }) => <AssetCard holding={item} />}
        none={<></>}
        what="The details"
        ListHeaderComponent={
          <View style={styles.header}>
            <Card style={styles.member}>
              <InitialBadge name={member.Name} id={String(member.ID)} />
              <Text look="title" style={styles.name}>
                {member.Name}
              </Text>
            </Card>
            <TotalsGrid rows={totals} isLoading={!asked.answer && !asked.isMissing} />
          </View>
        }
      />
    </Page>
  );
}

const details = Object.entries(Object.assign({}, ...Object.values(assetDetails))) as [AssetRoute, AssetDetail][];

export const assetScreens = Object.fromEntries(
  details.map(([route, detail]) => [route, () => <AssetDetailScreen route={route} detail={detail} />]),
) as Record<AssetRoute, () => React.JSX.Element>;

const line = { borderColor: colors.greyButtonBackground };

const styles = StyleSheet.create({
  header: { gap: space.m },
  member: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.m },
  name: { flex: 1 },
  foot: { ...line, flexDirection: 'row', gap: space.m, borderTopWidth: 1, paddingTop: space.m },
  half: { flex: 1, justifyContent: 'center' },
  right: { ...line, borderLeftWidth: 1, paddingLeft: space.m },
});
