import { showAlertWithCustomActions } from '@/components/messages';

export const confirmCancel = (cancel: () => void) =>
  showAlertWithCustomActions({
    title: 'Alert',
    message: 'Are you sure you want to cancel this IPO?',
    actions: [{ text: 'Yes', style: 'destructive', onPress: cancel }, { text: 'Cancel' }],
  });
