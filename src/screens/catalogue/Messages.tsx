import { useState } from 'react';

import { CustomButton } from '@/components/buttons';
import { showAlert, showAlertWithCustomActions, showToast, toastForCommonError } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { Sample, Shelf } from './Shelf';

const popUp = {
  width: '80%',
  gap: space.l,
  padding: space.l,
  borderRadius: space.l,
  backgroundColor: colors.white,
} as const;

export function Messages() {
  const [answer, setAnswer] = useState('none');
  const [isOpen, setIsOpen] = useState(false);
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
      actions: [{ text: 'Later', style: 'destructive' }, { text: 'Start anew' }, { text: 'Resume BSE Registration' }],
    });
  };
  return (
    <Shelf>
      <Sample name="Alerts">
        <CustomButton text="Ask" onPress={ask} />
        <CustomButton text="Ask in a pop-up" onPress={() => setIsOpen(true)} />
      </Sample>
      <Sample name="Toasts">
        <CustomButton text="In the middle" onPress={() => showToast('Please enter valid PAN')} />
        <CustomButton text="At the bottom" onPress={() => showToast('Redirecting...', 2, 'bottom')} />
        <CustomButton text="Common error" onPress={toastForCommonError} />
      </Sample>
      <Sample name="Pages outside the app">
        <CustomButton text="Open a page" onPress={() => openURL('https://example.com/')} />
      </Sample>
      <ModalFrame visible={isOpen} onClose={() => setIsOpen(false)} label="Order" style={popUp}>
        <Text>Last answer: {answer}</Text>
        <CustomButton text="Ask twice" onPress={askTwice} />
        <CustomButton text="Show a toast" onPress={() => showToast('Please enter valid PAN')} />
      </ModalFrame>
    </Shelf>
  );
}
