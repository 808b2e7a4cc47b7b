import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { space } from '@/theme/layout';

import { firmLogo } from './NavigationBar';
import { Picture } from './Picture';
import { Text } from './Text';

interface Props {
  /** The firm's name, which its logo shows. */
  name?: string;
  logo?: ReturnType<typeof firmLogo>;
  style?: StyleProp<ViewStyle>;
}

/** The distributor's logo, and what the firm is registered as. */
export const FirmHead = ({ name, logo = firmLogo(), style }: Props) => (
  <View style={[styles.head, style]}>
    <Picture {...logo} label={name} style={styles.logo} />
    {appCustomizationClient !== SOLVANE_CLIENTS[31471] && (
      <Text look="note" isCentered>
        AMFI-Registered Mutual Fund Distributor
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.s, paddingHorizontal: space.m },
  logo: { width: '100%', height: 80 },
});
