import { isOpenable } from './openable';
import { changeMessages } from './shownMessages';

/** A page opened after a reply is blocked, for want of a tap: then the message host offers it as a link. */
export function openURL(address?: string | null): Promise<unknown> {
  if (!isOpenable(address)) {
    const refusal = Promise.reject(new Error('Not an address to open'));
    refusal.catch(() => {});
    return refusal;
  }
  if (!/^https?:/i.test(address.trim())) window.location.href = address;
  else {
    const page = window.open(address, '_blank');
    // What opens here may not reach back and change the app's own tab.
    if (page) page.opener = null;
    else changeMessages(({ blockedPages }) => ({ blockedPages: [...blockedPages, address] }));
  }
  return Promise.resolve(true);
}
