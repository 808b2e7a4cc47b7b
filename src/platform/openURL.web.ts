import { isOpenable } from './openable';
import { changeMessages } from './shownMessages';

/** A page opened after a reply is blocked, for want of a tap: then the message host offers it as a link. */
export function openURL(address = ''): Promise<unknown> {
  if (!isOpenable(address)) {
    const refusal = Promise.reject(new Error('Not an address to open'));
    refusal.catch(() => {});
    return refusal;
  }
  if (!/^https?:/i.test(address.trim())) window.location.href = address;
  else if (!window.open(address, '_blank')) changeMessages(() => ({ blockedPage: address }));
  return Promise.resolve(true);
}
