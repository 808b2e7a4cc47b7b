import { View } from 'react-native';

import { firmLogo } from '@/components/NavigationBar';
import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { AppNavigator } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { capitalize } from '@/utils/text';

import { useMenuStyles } from './menuStyles';

/** Whose app this is, and who is signed in. */
export function MenuHeader() {
  const styles = useMenuStyles();
  const { name, firm_name: firm, lastLoginTime } = getLoginData();
  const fullName = capitalize(name);
  const lastLogin = `Last login on - ${lastLoginTime}`;
  return (
    <View style={styles.header}>
      <Picture {...firmLogo()} label={firm} style={styles.logo} />
      {appCustomizationClient !== SOLVANE_CLIENTS[31471] && (
        <Text style={styles.registration}>AMFI-Registered Mutual Fund Distributor</Text>
      )}
      <Touchable
        style={styles.profile}
        aria-label={`Profile of ${fullName}. ${lastLogin}`}
        onPress={() => AppNavigator.navigate('UserProfile')}
      >
        <View style={styles.circle}>
          <Text style={styles.initial}>{fullName.charAt(0)}</Text>
        </View>
        <View style={styles.person}>
          <Text style={styles.name}>{fullName}</Text>
          <Text style={styles.lastLogin}>{lastLogin}</Text>
        </View>
      </Touchable>
    </View>
  );
}
