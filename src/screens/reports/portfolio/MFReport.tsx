import { useState } from 'react';
import { View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { showToast } from '@/components/messages';
import { Text } from '@/components/Text';
import { TotalsCard } from '@/components/TotalsCard';
import { isOmbra } from '@/config/build';
import { threeMoreTries } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { isDue, refresh, useReport } from '@/session/investorRecord';
import { familyMembers } from '@/shared/family/members';
import { mfReport, type MemberMFSummary } from '@/shared/family/mfReport';

import { AllocationView } from '../parts/AllocationView';
import { allocationPoints } from '../parts/allocation';
import { familyTotals } from '../parts/fundTotals';
import { VersionLine } from '../parts/VersionLine';

import { MemberRow } from './MemberRow';
import { mfReportStyles as styles } from './mfReportStyles';
import { ReportLink } from './ReportLink';

/** Where the ring's colours begin in a client's own shades: the first two are too dark beside each other. */
const firstShade = 2;

function openMFReport(member: MemberMFSummary) {
  if (member.InvestmentValue === 0) showToast('No data available to show');
  else void AppNavigator.navigate('MemberReport', { member });
}

const openHeldawayReport = ({ ID, Name, pan }: MemberMFSummary) =>
  AppNavigator.navigate('CasReport', { member: { clientID: ID, clientName: Name, clientPan: pan } });

/** The family's mutual funds. */
export function MFReport() {
  const [tries] = useState(threeMoreTries);
  const [selectedClient, setSelectedClient] = useState<string>();
  const report = useReport(mfReport(), 'askFirst', { tries });
  const pull = () => {
    if (isDue(mfReport())) void refresh(familyMembers());
    report.pull();
  };

  return (
    <View style={styles.whole}>
      <AnswerScroll asked={{ ...report, pull }} what="Your family’s report">
        {({ familyData, familyMembers: members }) => (
          <>
            <View style={styles.titleRow}>
              <Text look="title" role="heading">
                Family Report
              </Text>
              <ReportLink />
            </View>
            <TotalsCard {...familyTotals(familyData)} />
            <View style={styles.titleRow}>
              <Text look="title" role="heading">
                View Members Report
              </Text>
              {members.length > 0 && <Text look="label">Total Members: {members.length}</Text>}
            </View>
            <View style={styles.members}>
              <View style={styles.membersHeader}>
                <Text look="label">Member | Current</Text>
                <Text look="label">Total Profit/Loss</Text>
              </View>
              {members.map((member) => (
                <MemberRow
                  key={member.ID}
                  member={member}
                  isOpen={member.ID === selectedClient}
                  isDimmed={selectedClient !== undefined && member.ID !== selectedClient}
                  setOpen={(isOpen) => setSelectedClient(isOpen ? member.ID : undefined)}
                  openMFReport={openMFReport}
                  openHeldawayReport={openHeldawayReport}
                />
              ))}
            </View>
            {familyData.PortfolioAssetAllocationFamily.length > 0 && (
              <AllocationView
                title="Family Portfolio Asset Allocation"
                points={allocationPoints(familyData.PortfolioAssetAllocationFamily, firstShade)}
                showsNames={isOmbra}
              />
            )}
          </>
        )}
      </AnswerScroll>
      <VersionLine report={report} />
    </View>
  );
}
