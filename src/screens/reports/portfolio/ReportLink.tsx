import Download from 'lucide-react-native/icons/download';

import { ifSet, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { CustomImageButton } from '@/components/buttons';
import { toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { textOf } from '@/utils/fields';

import { useReportLinkStyles } from './mfReportStyles';

const linkOf = (): Question<string> => ({
  url: API_URLS.viewMFReport,
  form: { bcode: getClientIDString(), arn_id: getArnIDforAPI(), view: '2' },
  read: ifSet(({ MobileReportLink }) => textOf(MobileReportLink)),
});

/** Opens the family's report as a document, outside the app. */
export function ReportLink() {
  const styles = useReportLinkStyles();
  const [handleViewReport, isLoading] = useAction(['family report document'], async (_, isInFront) => {
    const told = await sendQuestion(linkOf());
    if (told.end === 'gone' || !isInFront()) return;
    if (told.end === 'accepted') await openURL(told.answer, toastForCommonError);
    else toastForCommonError();
  });
  return (
    <CustomImageButton
      image={Download}
      label="Open the report document"
      containerStyle={styles.button}
      imageStyle={styles.picture}
      isLoading={isLoading}
      onPress={handleViewReport}
    />
  );
}
