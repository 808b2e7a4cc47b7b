import { isOpenable } from './openable';
import { changeMessages } from './shownMessages';
import { tellUnopened } from './tellUnopened';

/** A page opened after a reply is blocked, for want of a tap: then the message host offers it as a link. */
export async function openURL(address: string | null | undefined, tell = tellUnopened) {
  if (!isOpenable(address)) {
    tell();
    return false;
  }
  if (!/^https?:/i.test(address.trim())) window.location.href = address;
  else {
    const page = window.open(address, '_blank');
    // What opens here may not reach back and change the app's own tab.
    if (page) page.opener = null;
    else changeMessages(({ blockedPages }) => ({ blockedPages: [...blockedPages, address] }));
  }
  return true;
}
