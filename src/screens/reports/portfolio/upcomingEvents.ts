import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { MemberId } from '@/shared/family/members';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

import { memberList } from './memberList';

const eventOf = ({ fund_name, extra_parameter, event_name, event_date, event_amount_show }: Fields) => ({
  fund_name: textOf(fund_name),
  policyNumber: textOf(fieldsOf(extra_parameter).value) || 'N/A',
  event_name: textOf(event_name),
  event_date: textOf(event_date),
  event_amount_show: textOf(event_amount_show),
});

export type UpcomingEvent = ReturnType<typeof eventOf>;

export const upcomingEventsOf = (user_id: MemberId): Question<UpcomingEvent[]> => ({
  url: API_URLS.upcomingEvents,
  form: { agent_id: getArnIDforAPI(), user_id },
  read: memberList(eventOf),
  words: { lost: 'There is a problem in getting Upcoming Report', offline: '' },
});
