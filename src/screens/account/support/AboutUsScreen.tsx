import { ifOne } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { FirmHead } from '@/components/FirmHead';
import { WebViewLoader } from '@/components/loaders';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useReport, type InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { fieldsOf, textOf } from '@/utils/fields';

const aboutUs = (): InvestorRecord<string> => ({
  question: {
    url: API_URLS.aboutUs,
    json: { arn_id: getArnIDforAPI() },
    read: ifOne(({ data }) => textOf(fieldsOf(data).about_us) || undefined),
  },
  key: keys.aboutUsData,
  isText: true,
  restore: (stored) => textOf(stored) || undefined,
});

/** What the distributor says of the firm. */
export function AboutUsScreen() {
  const about = useReport(aboutUs(), 'always');
  return (
    <Page title="About Us">
      {about.isAsking && <WebViewLoader />}
      <AnswerScroll asked={about} what="The text" header={<FirmHead name={getLoginData().firm_name} />}>
        {(text) => (
          <Card>
            <Text look="body" tone="quiet">
              {text}
            </Text>
          </Card>
        )}
      </AnswerScroll>
    </Page>
  );
}
