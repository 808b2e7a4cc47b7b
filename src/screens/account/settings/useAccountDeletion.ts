import { useRef } from 'react';

import { ifOne, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showAlert, showAlertWithCustomActions, toastForCommonError } from '@/components/messages';
import { useAction } from '@/session/actions';
import { logout } from '@/session/logout';
import { getArnIDforAPI, getClientIDforAPI, getLoginData } from '@/session/sessionStore';
import { fieldsOf, messageOf } from '@/utils/fields';

const title = 'Message';

const disabledLogin = (): Question<true> => ({
  url: API_URLS.disableAppLogin,
  json: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() },
  read: ifOne(({ data }) => (fieldsOf(data).appLoginDisabled ? true : undefined)),
  reason: (reply) => messageOf(reply) || 'Problem in performing operation.',
});

const mail = () => getLoginData().user_email ?? '';

async function disableLogin() {
  const told = await sendQuestion(disabledLogin());
  if (told.end === 'accepted') {
    showAlertWithCustomActions({
      title,
      message: `Your account deletion is in progress.\nThis progress would take 4-5 days.\nWe will send you confirmation on your mail: ${mail()}`,
      actions: [{ text: 'Ok', onPress: logout }],
    });
  }
  if (told.end === 'refused') showAlert({ title, message: told.message });
  if (told.end === 'lost') toastForCommonError();
}

const pressesBefore = 3;

/** Nobody deletes an account by a slip: it takes three more taps after the first, and a yes. */
export function useAccountDeletion() {
  const presses = useRef(0);
  const [callDisableAppAPI, isDeleting] = useAction(['disable app login'], disableLogin);

  const deleteAccountAction = () => {
    if (presses.current < pressesBefore) {
      if (presses.current === 0) {
        showAlert({ title, message: 'Please click 3 times continuously to delete account', primaryButton: 'Ok' });
      }
      presses.current++;
      return;
    }
    presses.current = 0;
    showAlertWithCustomActions({
      title: 'Warning!!',
      message: `Are you sure you want to delete account?\nDeleting your account will delete your access and all your information from our platform.\nThis process will take 4-5 days.\nWe will send complete information on your mail: ${mail()}`,
      actions: [{ text: 'cancel' }, { text: 'Delete', style: 'destructive', onPress: callDisableAppAPI }],
    });
  };
  return [deleteAccountAction, isDeleting] as const;
}
