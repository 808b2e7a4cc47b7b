import { ifTrue, sendQuestion } from '@/api/questions';
import { showAlertWithCustomActions, tellFailedAct } from '@/components/messages';
import { useAction } from '@/session/actions';
import { messageOf } from '@/utils/fields';

import { own } from './questions';

interface Options<Item> {
  what: 'IPO' | 'order';
  url: string;
  fieldsOf: (item: Item) => object;
  /** Hears the partner's words once it has taken the cancellation. */
  onDone: (message: string) => void;
  reload: () => Promise<unknown>;
}

/** Takes back a bid or an order, once the investor has confirmed it. */
export function useCancel<Item>({ what, url, fieldsOf, onDone, reload }: Options<Item>) {
  const [cancel, isCancelling] = useAction(['equity', 'cancel', what], async (item: Item) => {
    const cancellation = { ...own(url, () => '', fieldsOf(item)), read: ifTrue(messageOf) };
    const told = await sendQuestion(cancellation);
    if (told.end === 'gone') return;
    if (told.end === 'accepted') onDone(told.answer);
    else tellFailedAct(told, cancellation.words);
    // After a lost reply too, only the partner's list knows what still stands.
    await reload();
  });
  const confirm = (item: Item) =>
    showAlertWithCustomActions({
      title: 'Alert',
      message: 'Are you sure you want to cancel this IPO?',
      actions: [{ text: 'Yes', style: 'destructive', onPress: () => cancel(item) }, { text: 'Cancel' }],
    });
  return [confirm, isCancelling] as const;
}
