import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MemberId } from '@/shared/family/members';
import { listOf, textOf, type Fields } from '@/utils/fields';

import { memberList } from './memberList';

const monthOf = ({ monthName, sip_amount }: Fields) => ({
  monthName: textOf(monthName),
  sip_amount: textOf(sip_amount),
});

const sipOf = (sip: Fields) => ({
  sip_name: textOf(sip.sip_name),
  FolioNumber: textOf(sip.FolioNumber),
  sdateShow: textOf(sip.sdateShow),
  edateShow: textOf(sip.edateShow),
  /** What has been paid in so far. */
  amount: textOf(sip.amount),
  cur_val: textOf(sip.cur_val),
  previous_sip: listOf(sip.previous_sip, monthOf).slice(0, 4),
});

export type LiveSIPRecord = ReturnType<typeof sipOf>;

export const liveSIPsOf = (clientId: MemberId): Question<LiveSIPRecord[]> => ({
  url: API_URLS.liveSIP,
  json: { arn_id: getArnIDforAPI(), clientId },
  read: memberList(sipOf),
  words: { lost: 'There is a problem in getting Live SIP data', offline: '' },
});
