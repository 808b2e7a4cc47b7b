import { messageOf, type Fields } from '@/utils/fields';
import { validateEmail } from '@/utils/validators';

export const userNameFault = (userName: string) => {
  if (!userName) return 'Please enter Username.';
  return userName.includes('@') && validateEmail(userName)
    ? 'Please enter a valid Email Id, if your username is similar to it.'
    : undefined;
};

/** The reason for a refusal lies in `data`, where the record lies otherwise. */
export const refusalOf = (reply: Fields) => messageOf(reply.data) || messageOf(reply);
