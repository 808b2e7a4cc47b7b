/*
 * Shows the folios a client holds elsewhere, under a card with the client's details and the total
 * value. The report is asked for by client id, and each folio leads on to its transactions. A
 * statement can be uploaded from the page's header or from the empty list; both open the same
 * dialog, which is given the report's pull as its redirectAction.
 */
import Upload from 'lucide-react-native/icons/file-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList, Nothing } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { ClientDetailCard } from '@/components/ClientDetailCard';
import { Page } from '@/components/Page';
import { TotalsCard } from '@/components/TotalsCard';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { CasUpload } from '@/shared/cas/CasUpload';
import type { ClientListEntry } from '@/shared/family/clients';
import { space } from '@/theme/layout';

import type { FolioSummary } from '../parts/folio';
import { FolioFace } from '../parts/FolioFace';

import { heldAwayReport, heldAwayTotals } from './heldAway';

declare module '@/session/routes' {
  interface RouteParams {
    CasReport: { member: ClientListEntry };
    /**
     * The folio goes along with the member, so the next screen has its summary at hand without
     * looking it up.
     */
    CasTransactionDetails: { member: ClientListEntry; folio: FolioSummary };
  }
}

/**
 * All cards have the same button text, so the label adds the fund's name to tell the buttons apart
 * for a screen reader.
 */
const CasFolioInfoCard = ({ folio, member }: { folio: FolioSummary; member: ClientListEntry }) => (
  <Card>
    <FolioFace folio={folio} third={{ label: 'Units', value: folio.unit }} />
    <CustomButton
      look="quiet"
      text="Transaction Details"
      label={`Transaction Details, ${folio.fundDesc}`}
      onPress={() => AppNavigator.navigate('CasTransactionDetails', { folio, member })}
    />
  </Card>
);

/** The funds that a client holds elsewhere, as the last statement told them. */
export function CASHeldAwayReportScreen() {
  const { member } = useParams('CasReport');
  // Tied to the member from the route; another client means another question.
  const report = useAnswer(heldAwayReport(member.clientID));
  // The dialog is mounted only while this is true, so whatever state it holds is dropped on
  // closing. It gets the setter and can close itself.
  const [isUploading, setIsUploading] = useState(false);
  const upload = () => setIsUploading(true);

  // The totals wait until there is at least one folio. The double negation matters: a bare length
  // of 0 would be rendered as a number outside a Text, which React Native refuses.
  return (
    <Page title="Heldaway Report" showRight rightIcon={Upload} rightLabel="Upload CAS" rightAction={upload}>
      <AnswerList
        asked={report}
        items={report.answer?.folio}
        renderItem={({ item }) => <CasFolioInfoCard folio={item} member={member} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <ClientDetailCard id={member.clientID} name={member.clientName} pan={member.clientPan} />
            {!!report.answer?.folio.length && <TotalsCard {...heldAwayTotals(report.answer.totalValue)} />}
          </View>
        }
        none={
          <Nothing text="Upload CAS pdf to check your heldaway portfolio report.">
            <CustomButton text="Upload CAS PDF" onPress={upload} />
          </Nothing>
        }
        what="The report"
      />
      {isUploading && (
        <CasUpload
          visible
          setVisible={setIsUploading}
          client={member}
          inputHeader="Password"
          buttonText="Upload CAS"
          redirectAction={report.pull}
        />
      )}
    </Page>
  );
}

/**
 * Spaces the client's card from the totals; without folios the client's card stands alone.
 */
const styles = StyleSheet.create({ head: { gap: space.m } });
