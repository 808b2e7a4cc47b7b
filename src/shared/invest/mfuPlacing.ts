import { ifOne, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, messageOf, textOf, type Fields } from '@/utils/fields';

/** What MFU says of an order that it has taken. */
export interface MfuPlaced {
  message: string;
  /** What is wrong with the first of its lines, if anything is. */
  lineError: string;
  /** Where the investor pays, or approves. */
  page: string;
}

/** Why the first line of an order did not go through, whatever form that comes in. */
export function checkCheckoutErrors(data: unknown) {
  const [first] = Object.values(fieldsOf(fieldsOf(data).schemeDetailMap));
  const { errorMsg } = fieldsOf(fieldsOf(first).schemeRespDetail);
  return typeof errorMsg === 'string' ? errorMsg : errorMsg ? JSON.stringify(errorMsg) : '';
}

/** How every placing with MFU is answered. */
export const mfuReply: Pick<Question<MfuPlaced>, 'read' | 'reason'> = {
  read: ifOne(({ data, msg }) => ({
    message: textOf(msg),
    lineError: checkCheckoutErrors(data),
    page: textOf(fieldsOf(data).appLinkPrim),
  })),
  reason: (reply: Fields) =>
    checkCheckoutErrors(reply.data) || messageOf(reply) || 'Transaction failed please try after some time.',
};

const unknownAddress = '192.168.1.1';

/** The phone's public address, which MFU wants with each order. Nothing once the investor has signed out. */
export async function phoneAddress(): Promise<string | undefined> {
  const told = await sendQuestion({
    url: API_URLS.getIPInformation,
    method: 'GET',
    headers: { 'Content-Type': 'application/json' },
    // The order waits for it.
    timeout: 4000,
    read: ({ ip }) => textOf(ip),
  });
  if (told.end === 'gone') return undefined;
  return (told.end === 'accepted' && told.answer) || unknownAddress;
}
