import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getLoginData } from '@/session/sessionStore';
import { fieldsOf, textOf } from '@/utils/fields';

/** The name that the tax register has for the investor's PAN. */
export const nameOfPAN = (): Question<string> | undefined => {
  const pan = textOf(getLoginData().user_pan);
  if (!pan) return undefined;
  return {
    url: API_URLS.getPANDetails,
    form: { arn_id: getArnIDforAPI(), pan_number: pan },
    read: ({ status, data }) => (status === 1 ? textOf(fieldsOf(data).name) : ''),
  };
};
