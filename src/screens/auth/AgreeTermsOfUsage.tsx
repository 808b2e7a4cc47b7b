import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import ticked from '@/assets/images/login/ticked.svg';
import unticked from '@/assets/images/login/unticked.svg';
import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { waitFor } from '@/utils/timing';

import { agreeUsageTermsStyles as styles } from './agreeUsageTermsStyles';

const uses = [
  ['Name/Email/Phone Number', 'Used for the setup and management of user accounts.'],
  ['Camera/Photos', 'Used in KYC process to take PAN and address verification.'],
  ['Location', "Used to verify user's location according to documents submitted."],
];

const TermsHeadingAndText = ({ heading = '', detail = '' }) => (
  <View>
    <View style={styles.headingRow}>
      <View style={styles.bullet} />
      <Text style={styles.heading}>{heading}</Text>
    </View>
    <Text style={styles.detail}>{detail}</Text>
  </View>
);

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
        <Text style={styles.lead}>It is important that you understand what information app collects and uses.</Text>
        {uses.map(([heading, detail]) => (
          <TermsHeadingAndText key={heading} heading={heading} detail={detail} />
        ))}
        <Text style={styles.note}>
          Important: Please be assure that app does not collect or share any of your personal or sensitive data.
        </Text>
      </ScrollView>
      <View style={styles.answer}>
        <Pressable
          role="checkbox"
          aria-checked={isTicked}
          style={styles.consent}
          onPress={() => setIsTicked(!isTicked)}
        >
          <Picture source={isTicked ? ticked : unticked} style={styles.box} />
          <Text style={styles.consentText}>
            {'By Continuing you are agree to our\nPrivacy Policy and Terms of service'}
          </Text>
        </Pressable>
        <View style={styles.buttons}>
          <CustomButton text="Decline" buttonStyle={styles.button} textStyle={styles.decline} onPress={onDecline} />
          <CustomButton text="Continue" buttonStyle={styles.button} textStyle={styles.continue} onPress={onContinue} />
        </View>
      </View>
    </ModalFrame>
  );
}
