import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Password from 'lucide-react-native/icons/lock-keyhole';
import Pin from 'lucide-react-native/icons/grip';
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import { ScrollView, View } from 'react-native';

import { BiometricScanner } from '@/components/BiometricScanner';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Page } from '@/components/Page';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Toggle } from '@/components/Toggle';
import { Touchable } from '@/components/Touchable';
import { AppNavigator } from '@/session/navigator';

import { useSettingsStyles } from './settingsStyles';
import { useAccountDeletion } from './useAccountDeletion';
import { useBiometricChoice } from './useBiometricChoice';

function Entry({ image, text, onPress }: { image: PictureSource; text: string; onPress: () => void }) {
  const styles = useSettingsStyles();
  return (
    <Touchable style={styles.entry} onPress={onPress}>
      <Picture source={image} style={styles.icon} />
      <Text look="name" style={styles.name}>
        {text}
      </Text>
      <Picture source={ChevronRight} style={styles.next} />
    </Touchable>
  );
}

function BiometricEntry() {
  const styles = useSettingsStyles();
  const { isPossible, isOn, isScanning, ask, confirm, giveUp } = useBiometricChoice();
  if (!isPossible) return null;
  return (
    <View style={styles.entry}>
      <Picture source={Fingerprint} style={styles.icon} />
      <View style={styles.name}>
        <Text look="name">Unlock with Biometric</Text>
        <Text look="note">(For secure & frequent access)</Text>
      </View>
      <Toggle label="Unlock with Biometric" isOn={isOn} onChange={ask} />
      {isScanning && <BiometricScanner onSuccess={confirm} onError={giveUp} />}
    </View>
  );
}

export function SettingsScreen() {
  const styles = useSettingsStyles();
  const [deleteAccount, isDeleting] = useAccountDeletion();
  return (
    <Page title="Settings" isBusy={isDeleting}>
      <ScrollView contentContainerStyle={styles.page}>
        <Card style={styles.entries}>
          <Entry image={Pin} text="Change Pin" onPress={() => AppNavigator.navigate('ChangePIN')} />
          <Entry
            image={Password}
            text="Change Login Password"
            onPress={() => AppNavigator.navigate('ChangePassword')}
          />
          <BiometricEntry />
        </Card>
        <View style={styles.deletion}>
          <CustomButton look="danger" text="Delete Account" onPress={deleteAccount} />
          <Text look="note">
            *Note: Deleting your account will delete your access and all your information from our platform.{'\n'}This
            process will take 4-5 days.
          </Text>
        </View>
      </ScrollView>
    </Page>
  );
}
