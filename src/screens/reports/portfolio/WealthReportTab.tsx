import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { FilterCard } from '@/components/Choice';
import { showToast } from '@/components/messages';
import { isOmbra } from '@/config/build';
import { isDue, refresh, useRecord, useReport } from '@/session/investorRecord';
import { AppNavigator } from '@/session/navigator';
import { familyMembers } from '@/shared/family/members';
import { MemberPicker } from '@/shared/family/MemberPicker';
import { memberIn, mfReport } from '@/shared/family/mfReport';

import { VersionLine } from '../parts/VersionLine';

import { DefaultWealthReport } from './DefaultWealthReport';
import { OmbraWealthReport } from './OmbraWealthReport';
import { detailOf } from './openDetail';
import { useMemberChoice } from './useMemberChoice';
import { sectionsOf, wealthReport, type ReportType, type WealthAssetRow } from './wealthReport';

const Sections = isOmbra ? OmbraWealthReport : DefaultWealthReport;

/** All that a member has: investments, insurance and loans. */
export function WealthReportTab({ isShown }: { isShown: boolean }) {
  const { family, member, setMember } = useMemberChoice(isShown);
  const id = member?.ID ?? '';
  const report = useReport(wealthReport(id), 'whenDue', { isShown: isShown && !!member });
  const familyFunds = useRecord(mfReport());
  const funds = memberIn(familyFunds.answer, id);
  const asked = member ? report : { ...family, answer: undefined };

  const pull = () => {
    if (member && isDue(wealthReport(id))) void refresh(familyMembers());
    asked.pull();
  };

  const openDetail = (asset: WealthAssetRow, kind: ReportType) => {
    const detail = detailOf(asset, kind);
    if ('refusal' in detail) showToast(detail.refusal);
    else if (detail.route !== 'MemberReport') {
      void AppNavigator.navigate(detail.route, { member: member!, known: detail.known });
    } else if (funds) void AppNavigator.navigate('MemberReport', { member: funds });
    else if (familyFunds.answer) showToast('No data available to show');
    else {
      if (!familyFunds.isAsking) void familyFunds.askAgain();
      showToast('The mutual fund report is on its way. Please try again in a moment.');
    }
  };

  return (
    <View style={styles.whole}>
      <AnswerScroll
        asked={{ ...asked, pull }}
        what="The wealth report"
        shapes={isShown && family.answer?.length !== 0 ? undefined : <></>}
        header={
          <FilterCard>
            <MemberPicker members={family.answer} member={member} onChoose={setMember} />
          </FilterCard>
        }
      >
        {(answer) => <Sections sections={sectionsOf(answer, funds)} openDetail={openDetail} />}
      </AnswerScroll>
      <VersionLine report={report} />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
