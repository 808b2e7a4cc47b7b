import { showAlert } from '@/components/messages';
import type { Sent } from '@/shared/sendOnce';

/** What became of a bid or a sale. Without a word from the platform that is unknown, and no refusal. */
export interface ActOutcome {
  end: 'done' | 'refused' | 'unknown';
  lines: string[];
  /** Rupees that wait for the investor's yes to the UPI request. */
  blocked?: number;
  orderId?: string;
}

/** What came of an act that was not accepted now; nothing when the investor has called it off. */
export function outcomeOf(sent: Sent<unknown>, name: string, arrived: string): ActOutcome | undefined {
  if (sent.end === 'arrived') return { end: 'done', lines: [name, arrived] };
  if (sent.end !== 'refused' && sent.end !== 'lost') return undefined;
  return { end: sent.end === 'refused' ? 'refused' : 'unknown', lines: [name, sent.message] };
}

export const failureTitles = { refused: 'Transaction Failed', unknown: 'No Reply Yet' };

/** For an investor who is on another screen by then. */
export const tellOutcome = ({ end, lines }: ActOutcome, title: string) =>
  showAlert({ title: end === 'done' ? title : failureTitles[end], message: lines.filter(Boolean).join('\n') });
