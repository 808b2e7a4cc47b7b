import { Text, View } from 'react-native';

import checked from '@/assets/images/common/checked.svg';
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { colors } from '@/theme/colors';

import { investWidgetStyles } from './investWidgetStyles';
import { ModalFrame } from './ModalFrame';
import { Picture } from './Picture';

const tint = appCustomizationClient === SOLVANE_CLIENTS.OMBRA ? colors.garfield : colors.appGreen;

export function SuccessPopUp({ showPopUp = false, message = '' }: { showPopUp?: boolean; message?: string }) {
  const styles = investWidgetStyles();
  return (
    <ModalFrame visible={showPopUp} backdrop={colors.transparent}>
      <View style={styles.success}>
        <View style={styles.checkArea}>
          <Picture source={checked} tintColor={tint} style={styles.check} />
        </View>
        <Text style={styles.message} role="status">
          {message}
        </Text>
      </View>
    </ModalFrame>
  );
}
