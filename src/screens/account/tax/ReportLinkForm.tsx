import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Question } from '@/api/questions';
import { AnswerScroll, Unloaded } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Choice } from '@/components/Choice';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { Page } from '@/components/Page';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useAction } from '@/session/actions';
import { keepAnswer, fetchAnswer, useAnswer } from '@/session/answers';
import { ClientPicker } from '@/shared/family/ClientPicker';
import { familyClients, type ClientListEntry } from '@/shared/family/clients';

import { ReportLinkPopUp, type ReportLink } from './ReportLinkPopUp';
import { financialYears, type FinancialYearEntry } from './reports';
import { useTaxStyles } from './taxStyles';

interface Props {
  title: string;
  picture: PictureSource;
  /** What the report tells. */
  text: string;
  /** What else can be chosen. */
  children?: ReactNode;
  reportOf: (client: ClientListEntry, year: FinancialYearEntry) => Question<string>;
  shareText: (link: string) => string;
}

function Header({ picture, text }: Pick<Props, 'picture' | 'text'>) {
  const styles = useTaxStyles();
  return (
    <View style={styles.band}>
      <View style={styles.circle}>
        <Picture source={picture} style={styles.picture} />
      </View>
      <Text look="body" style={styles.bandText}>
        {text}
      </Text>
    </View>
  );
}

/** What has become ready waits here for the investor, who may have left the page meanwhile. */
const readyLink = (title: string): Question<ReportLink | null> => ({
  url: '',
  about: `${title}: the link that is ready`,
  read: () => null,
});

/** Asks the platform for a member's report of one financial year, and hands its link on. */
export function ReportLinkForm({ title, picture, text, children, reportOf, shareText }: Props) {
  const clients = useAnswer(familyClients(), { kept: 'session' });
  const years = useAnswer(financialYears, { kept: 'session' });
  const [chosen, setChosen] = useState<ClientListEntry>();
  const [year, setYear] = useState<FinancialYearEntry>();
  const isInView = useIsFocused();
  const ready = useAnswer(readyLink(title), { kept: 'session', asks: false }).answer ?? undefined;
  const client = chosen ?? clients.answer?.[0];

  const [generate, isBusy] = useAction([title, 'link'], async () => {
    if (!client || !year) return;
    const link = await fetchAnswer(reportOf(client, year), { kept: 'once' });
    if (link) keepAnswer(readyLink(title), { link, of: `${client.clientName}, ${year.country}` });
  });
  const { told, pass } = useChecks([
    ['client', client?.clientID ? undefined : 'Please select client.'],
    ['year', year ? undefined : 'Please select year.'],
  ]);
  const pull = () => {
    setChosen(undefined);
    void years.askAgain();
    clients.pull();
  };

  return (
    <Page title={title}>
      <AnswerScroll asked={{ ...clients, pull }} what="Your family" header={<Header picture={picture} text={text} />}>
        {(members) => (
          <FaultArea value={told}>
            <Card>
              <ClientPicker clients={members} client={client} onChoose={setChosen} />
              {client && (
                <>
                  <Choice
                    name="year"
                    title="Select Financial Year"
                    placeholderText="Select Financial Year"
                    options={years.answer}
                    textOf={({ country }) => country}
                    chosen={year}
                    onChoose={setYear}
                  />
                  {years.isMissing && <Unloaded what="The financial years" asked={years} />}
                  {children}
                </>
              )}
            </Card>
            <CustomButton text="Share Link" isLoading={isBusy} disabled={isBusy} onPress={() => pass() && generate()} />
            {isBusy && (
              <Text look="note" role="status" isCentered>
                This can take some minutes. You may go on using the app.
              </Text>
            )}
          </FaultArea>
        )}
      </AnswerScroll>
      <ReportLinkPopUp
        report={isInView ? ready : undefined}
        title={title}
        shareText={shareText}
        close={() => keepAnswer(readyLink(title), null)}
      />
    </Page>
  );
}
