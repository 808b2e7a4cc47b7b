import type { Shared } from './share';
import { openToast } from './toast';

/** Many desktop browsers cannot share: they copy the link, and where that is forbidden too they show it. */
export async function share({ title, text, link }: Shared) {
  if (navigator.share) {
    await navigator.share({ title, text }).catch(() => {});
    return;
  }
  const isCopied = await navigator.clipboard?.writeText(link).then(
    () => true,
    () => false,
  );
  openToast({ text: isCopied ? 'The link is copied.' : link, seconds: 4, position: 'center' });
}
