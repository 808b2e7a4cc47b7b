import { ifTrue, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { kestraConstants } from '@/config/build';
import { exchanges } from '@/config/tables/exchanges';
import { getArnIDforAPI, getClientIDforAPI, getExchangeFromLoginData } from '@/session/sessionStore';
import { registrationProof } from '@/shared/onboarding/registration';
import { sendOnce, type Sent } from '@/shared/sendOnce';
import { messageOf } from '@/utils/fields';

import { exchangeField } from './lists';
import type { Papers } from './papers';
import { recordOf } from './record';

const fiveMinutes = 300_000;

/** Hands the papers to the exchange, after the platform has noted who does it. The answer is what the exchange says. */
export async function register(papers: Papers): Promise<Sent<string>> {
  const record = recordOf(papers);
  const { arnNumber } = kestraConstants;
  const noted = await sendQuestion({
    url: API_URLS.bseActivityMonitoring,
    form: { ...record, arn_id: getArnIDforAPI(), arn_no: arnNumber, ...exchangeField() },
    read: ifTrue(() => 'noted'),
  });
  if (noted.end !== 'accepted') return noted.end === 'gone' ? noted : { ...noted, end: 'lost', kind: 'status' };
  const exchange = getExchangeFromLoginData() === exchanges.ICEX ? 'ICEX' : 'BSE';
  return sendOnce(
    {
      url: exchange === 'ICEX' ? API_URLS.icexRegisterClient : API_URLS.bseRegisterClientElog,
      form: { ...record, arnId: getArnIDforAPI(), arnNo: arnNumber, clientId: getClientIDforAPI() },
      timeout: fiveMinutes,
      read: ifTrue(messageOf),
    },
    {
      subject: `${exchange} registration`,
      what: 'Your registration',
      evidence: registrationProof(exchange),
      papers: record,
    },
  );
}
