import ChartPie from 'lucide-react-native/icons/chart-pie';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { ClientDetailCard } from '@/components/ClientDetailCard';
import { Page } from '@/components/Page';
import { TotalsCard } from '@/components/TotalsCard';
import { usePullAll } from '@/session/answers';
import { useReport } from '@/session/investorRecord';
import { AppNavigator, useParams } from '@/session/navigator';
import { memberIn, mfReport, type MemberMFSummary } from '@/shared/family/mfReport';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import { memberTotals } from '../parts/fundTotals';
import { VersionLine } from '../parts/VersionLine';

import { FolioInfo } from './FolioInfo';
import { folioData, keyOfFolio, type FolioRecord } from './folios';
import { useInvestMore } from './investMore/useInvestMore';

declare module '@/session/routes' {
  interface RouteParams {
    MemberReport: { member: MemberMFSummary };
    TransactionDetails: { member: MemberMFSummary; folio: FolioRecord };
    FundAnalysis: { member: MemberMFSummary; folio: FolioRecord };
    GraphicalAnalysis: { member: MemberMFSummary };
  }
}

const openGraphicalAnalysis = (member: MemberMFSummary) => AppNavigator.navigate('GraphicalAnalysis', { member });

/** A card that scrolls away keeps its side, by folio and fund. */
function useTurned() {
  const [turned, setTurned] = useState<Readonly<Record<string, boolean>>>({});
  const turn = useCallback((key: string) => setTurned((known) => ({ ...known, [key]: !known[key] })), []);
  return { turned, turn };
}

/** A member's mutual funds, folio by folio. */
export function MemberReportScreen() {
  const styles = useMemberReportStyles();
  const params = useParams('MemberReport');
  const memberId = params.member.ID;
  // Its totals stand above the folios.
  const report = useReport(mfReport(), 'askFirst');
  const folios = useReport(folioData(memberId), 'askFirst');
  const pulled = usePullAll(report, folios);
  const member = memberIn(report.answer, memberId) ?? params.member;
  const { turned, turn } = useTurned();
  const { investMore, isStarting, order } = useInvestMore(memberId);

  const transactionDetailsAction = useCallback(
    (folio: FolioRecord) => AppNavigator.navigate('TransactionDetails', { member: params.member, folio }),
    [params.member],
  );
  const fundAnalysisAction = useCallback(
    (folio: FolioRecord) => AppNavigator.navigate('FundAnalysis', { member: params.member, folio }),
    [params.member],
  );

  return (
    <Page title="Member Mutual Fund Report" isBusy={isStarting}>
      <AnswerList
        asked={{ ...folios, ...pulled }}
        items={folios.answer}
        extraData={turned}
        initialNumToRender={4}
        renderItem={({ item }) => (
          <FolioInfo
            folio={item}
            isTurned={turned[keyOfFolio(item)] ?? false}
            turn={turn}
            buyAction={investMore}
            transactionDetailsAction={transactionDetailsAction}
            fundAnalysisAction={fundAnalysisAction}
          />
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            <ClientDetailCard id={member.ID} name={member.Name} pan={member.pan} />
            <TotalsCard {...memberTotals(member)} />
          </View>
        }
        none="No folios available."
        what="The folios"
      />
      {!!folios.answer?.length && (
        <CustomButton
          text="Graphical Analysis"
          image={ChartPie}
          buttonStyle={styles.analysis}
          imageStyle={styles.picture}
          onPress={() => openGraphicalAnalysis(member)}
        />
      )}
      <VersionLine report={folios} />
      {order}
    </Page>
  );
}

const useMemberReportStyles = brandStyles(() =>
  StyleSheet.create({
    head: { gap: space.m },
    // Below the list, not above it: there it would lie on a folio's figures.
    analysis: { alignSelf: 'center', marginTop: space.s, marginBottom: space.xs, borderRadius: 22 },
    picture: { width: 20, height: 20, tintColor: textOn(colors.appPrimaryColor) },
  }),
);
