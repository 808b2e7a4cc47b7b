import { useState } from 'react';
import { Text } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showAlert, showAlertWithCustomActions, showToast, toastForCommonError } from '@/components/messages';
import { openURL } from '@/platform/openURL';

import { Sample, Shelf } from './Shelf';

export function Messages() {
  const [answer, setAnswer] = useState('none');
  const ask = () =>
    showAlert({
      title: 'Delete Order',
      message: 'Are you sure you want to delete this order?',
      buttonCancel: 'Cancel',
      cancelAction: () => setAnswer('Cancel'),
      primaryButton: 'Delete',
      action: () => setAnswer('Delete'),
    });
  const askTwice = () => {
    ask();
    showAlertWithCustomActions({
      message: 'You left a registration half way.',
      actions: [
        { text: 'Later', style: 'destructive' },
        { text: 'Start anew' },
        { text: 'Resume BSE Registration', onPress: () => setAnswer('Resume') },
      ],
    });
  };
  return (
    <Shelf>
      <Sample name="Alerts">
        <CustomButton text="Ask" onPress={ask} />
        <CustomButton text="Ask twice" onPress={askTwice} />
        <Text>Last answer: {answer}</Text>
      </Sample>
      <Sample name="Toasts">
        <CustomButton text="In the middle" onPress={() => showToast('Please enter valid PAN')} />
        <CustomButton text="At the bottom" onPress={() => showToast('Redirecting...', 2, 'bottom')} />
        <CustomButton text="Common error" onPress={toastForCommonError} />
      </Sample>
      <Sample name="Pages outside the app">
        <CustomButton text="Open a page" onPress={() => openURL('https://example.com/')} />
      </Sample>
    </Shelf>
  );
}
