import { StyleSheet } from 'react-native';

import { pointSymbol } from '@/config/symbols';
import { space } from '@/theme/layout';

import { CustomButton } from '../buttons';
import { Card } from '../Card';
import { Text } from '../Text';

const wishes = [
  'Get the list of issued documents.',
  'Download the issued documents.',
  'Get the list of uploaded documents and folders.',
  'Download the uploaded documents.',
  'Upload documents to your DigiLocker.',
  'Pull documents into your DigiLocker from issuers.',
  'Get your profile information (Name, Date of Birth, Gender).',
  'Get your e-Aadhaar data.',
];

/** What the app will do in the investor's DigiLocker, before it does. */
export const AadhaarDigiLockerInstructions = ({ allow, deny }: { allow?: () => void; deny?: () => void }) => (
  <Card>
    <Text look="title" role="heading" isCentered>
      Instructions for Aadhaar Digi Locker
    </Text>
    <Text look="body" isCentered>
      We would like to access your DigiLocker to:
    </Text>
    {wishes.map((wish) => (
      <Text key={wish} look="label">
        {pointSymbol} {wish}
      </Text>
    ))}
    <Text look="body">
      By clicking Allow, you provide your consent to allow this application to access your DigiLocker.
    </Text>
    <CustomButton text="Allow" buttonStyle={styles.allow} onPress={allow} />
    <CustomButton look="link" text="Deny" textStyle={styles.deny} onPress={deny} />
  </Card>
);

const styles = StyleSheet.create({
  allow: { marginTop: space.s },
  deny: { color: '#C50000' },
});
