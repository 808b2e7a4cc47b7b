/*
 * Shows a short toast in the centre, saying that no app can open the link.
 */
import { openToast } from './toast';

export const tellUnopened = () =>
  openToast({ text: 'No app on this phone can open this link.', seconds: 2, position: 'center' });
