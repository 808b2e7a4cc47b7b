import { useState } from 'react';

import { ifSet, sendAct, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { FormCard } from '@/components/Card';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { FormScroll } from '@/components/FormScroll';
import { showToast, tellFailedAct } from '@/components/messages';
import { Page } from '@/components/Page';
import { SuccessPopUp } from '@/components/SuccessPopUp';
import { useAction } from '@/session/actions';
import { saveLoggedInTimeStamp } from '@/session/loginTimeStamp';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { sessionSaver } from '@/session/storage';
import { messageOf } from '@/utils/fields';
import { waitFor } from '@/utils/timing';

import { passwordChecks, type NewPassword } from './password';
import { settingsStyles as styles } from './settingsStyles';

const mayHold = 'Your new password may hold already.';

const change = ({ newPassword, oldPassword }: NewPassword): Question<string> => ({
  url: API_URLS.changePassword,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), newPassword, oldPassword },
  read: ifSet(messageOf),
});

const fields = [
  { name: 'oldPassword', header: 'Current Password', autoComplete: 'current-password', textContentType: 'password' },
  { name: 'newPassword', header: 'New Password', autoComplete: 'new-password', textContentType: 'newPassword' },
  {
    name: 'confirmPassword',
    header: 'Confirm New Password',
    autoComplete: 'new-password',
    textContentType: 'newPassword',
  },
] as const;

export function ChangePasswordScreen() {
  const [form, setForm] = useState<NewPassword>({ oldPassword: '', newPassword: '', confirmPassword: '' });
  const [isChanged, setIsChanged] = useState(false);
  const [wasReplyLost, setWasReplyLost] = useState(false);

  const [callChangePasswordAPI, isBusy] = useAction(['change password'], async (_, isInFront) => {
    const save = sessionSaver();
    const told = await sendAct(change(form));
    if (told.end === 'gone') return;
    if (told.end === 'lost') setWasReplyLost(true);
    if (told.end !== 'accepted') {
      const refused = wasReplyLost && told.end === 'refused' ? `${told.message}\n${mayHold}` : undefined;
      tellFailedAct(told, { refused, lost: `The reply was lost. ${mayHold}` });
      return;
    }
    showToast(told.answer, 2, 'bottom');
    setIsChanged(true);
    // The platform signs out every phone that came in before the change, which it may note a moment after its reply; this
    // one counts as newly signed in.
    saveLoggedInTimeStamp(save);
    await waitFor(1);
    saveLoggedInTimeStamp(save);
    await waitFor(1);
    setIsChanged(false);
    if (isInFront()) AppNavigator.goBack();
  });
  const { told, pass } = useChecks(passwordChecks(form));

  return (
    <Page title="Change Login Password" isBusy={isBusy && !isChanged}>
      <FormScroll contentContainerStyle={styles.form}>
        <FaultArea value={told}>
          <FormCard>
            {fields.map(({ name, header, ...others }) => (
              <CustomTextInput
                key={name}
                name={name}
                header={header}
                placeHolder={header}
                secureTextEntry
                autoCapitalize="none"
                value={form[name]}
                onChangeText={(text) => setForm((now) => ({ ...now, [name]: text }))}
                {...others}
              />
            ))}
          </FormCard>
        </FaultArea>
        <CustomButton text="Change password" onPress={() => pass() && callChangePasswordAPI()} />
      </FormScroll>
      {isChanged && <SuccessPopUp showPopUp message="Your password is changed successfully." />}
    </Page>
  );
}
