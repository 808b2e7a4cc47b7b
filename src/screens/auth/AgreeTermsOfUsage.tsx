import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { waitFor } from '@/utils/timing';

import { agreeUsageTermsStyles as styles } from './agreeUsageTermsStyles';

const uses = [
  ['Name/Email/Phone Number', 'Used for the setup and management of user accounts.'],
  ['Camera/Photos', 'Used in KYC process to take PAN and address verification.'],
  ['Location', "Used to verify user's location according to documents submitted."],
];

interface Props {
  visible: boolean;
  agreeAction?: () => void;
  decline?: () => void;
}

/** Asks for consent before anything personal leaves the phone. The tick stays while the screen that asks is open. */
export function AgreeTermsOfUsage({ visible, agreeAction, decline }: Props) {
  const [isTicked, setIsTicked] = useState(false);

  const onContinue = () => {
    if (isTicked) agreeAction?.();
    else showToast('Please accept policy/terms and conditions.');
  };
  const onDecline = async () => {
    decline?.();
    await waitFor(0.3);
    showToast('You have to accept policy/terms and conditions to proceed.');
  };

  return (
    <ModalFrame visible={visible} label="Use of your data" style={styles.card}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text look="title">It is important that you understand what information app collects and uses.</Text>
        {uses.map(([heading, detail]) => (
          <View key={heading} style={styles.use}>
            <Text look="name">{heading}</Text>
            <Text look="body" tone="quiet">
              {detail}
            </Text>
          </View>
        ))}
        <Text look="body">
          Important: Please be assure that app does not collect or share any of your personal or sensitive data.
        </Text>
      </ScrollView>
      <View style={styles.answer}>
        <TickBox
          text={'By Continuing you are agree to our\nPrivacy Policy and Terms of service'}
          isTicked={isTicked}
          onChange={setIsTicked}
        />
        <View style={styles.buttons}>
          <CustomButton look="quiet" text="Decline" onPress={onDecline} />
          <CustomButton text="Continue" onPress={onContinue} />
        </View>
      </View>
    </ModalFrame>
  );
}
