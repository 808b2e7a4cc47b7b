import { LinearGradient } from 'expo-linear-gradient';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

import { BSEOnboardingInstructionsModal } from './BSEOnboardingInstructionsModal';

/** Reminds whoever has just registered of the exchange's mails, and shows what to do with them. */
export function BseInstructionsView() {
  useAppState((state) => state.brandColors);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <LinearGradient
      colors={[`${colors.appPrimaryColor}20`, `${colors.appSecondryColor}20`]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.card}
    >
      <Picture source={Info} style={styles.icon} tintColor={colors.newRed} />
      <Text look="name" tone="danger" isCentered>
        {
          "Don't forget to verify the verification e-mails.\nAs you have successfully completed the BSE Onboarding process."
        }
      </Text>
      <Text look="label" isCentered>
        {'You can see instruction to verify yourself below.\nNote: (Please ignore, if already verified.)'}
      </Text>
      <CustomButton
        text="Show BSE Instructions"
        rightImage={ArrowRight}
        imageStyle={{ tintColor: textOn(colors.appPrimaryColor) }}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && <BSEOnboardingInstructionsModal visible setVisible={setIsOpen} />}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: space.m,
    padding: space.l,
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
  icon: { width: 32, height: 32 },
});
