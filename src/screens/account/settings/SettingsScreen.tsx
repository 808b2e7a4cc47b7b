import Password from 'lucide-react-native/icons/lock-keyhole';
import Pin from 'lucide-react-native/icons/grip';
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import { ScrollView, View } from 'react-native';

import { BiometricScanner } from '@/components/BiometricScanner';
import { CustomButton } from '@/components/buttons';
import { Entries, Entry } from '@/components/Entries';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { Toggle } from '@/components/Toggle';
import { AppNavigator } from '@/session/navigator';

import { settingsStyles as styles } from './settingsStyles';
import { useAccountDeletion } from './useAccountDeletion';
import { useBiometricChoice } from './useBiometricChoice';

function BiometricEntry() {
  const { isPossible, isOn, isScanning, ask, confirm, giveUp } = useBiometricChoice();
  if (!isPossible) return null;
  return (
    <>
      <Entry
        image={Fingerprint}
        text="Unlock with Biometric"
        note="(For secure & frequent access)"
        control={<Toggle label="Unlock with Biometric" isOn={isOn} onChange={ask} />}
      />
      {isScanning && <BiometricScanner onSuccess={confirm} onError={giveUp} />}
    </>
  );
}

export function SettingsScreen() {
  const [deleteAccount, isDeleting] = useAccountDeletion();
  return (
    <Page title="Settings" isBusy={isDeleting}>
      <ScrollView contentContainerStyle={styles.page}>
        <Entries>
          <Entry image={Pin} text="Change Pin" onPress={() => AppNavigator.navigate('ChangePIN')} />
          <Entry
            image={Password}
            text="Change Login Password"
            onPress={() => AppNavigator.navigate('ChangePassword')}
          />
          <BiometricEntry />
        </Entries>
        <View style={styles.deletion}>
          <CustomButton look="danger" text="Delete Account" onPress={deleteAccount} />
          <Text look="note" isCentered>
            *Note: Deleting your account will delete your access and all your information from our platform.{'\n'}This
            process will take 4-5 days.
          </Text>
        </View>
      </ScrollView>
    </Page>
  );
}
