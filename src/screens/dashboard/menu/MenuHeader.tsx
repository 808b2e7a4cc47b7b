/*
 * Shows the firm and the signed-in person at the head of the menu; a press on the person opens the
 * profile.
 */
import { View } from 'react-native';

import { FirmHead } from '@/components/FirmHead';
import { InitialBadge } from '@/components/InitialBadge';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';
import { AppNavigator } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { capitalize } from '@/utils/text';

import { useMenuStyles } from './menuStyles';

/** Whose app this is, and who is signed in. */
export function MenuHeader() {
  const styles = useMenuStyles();
  const { name, firm_name: firm, lastLoginTime } = getLoginData();
  // Capitalized once, so the spoken label, the badge and the visible name agree.
  const fullName = capitalize(name);
  // Both the label and the visible line use this text. Without a login time it ends after the dash
  // instead of showing "undefined".
  const lastLogin = `Last login on - ${lastLoginTime ?? ''}`;
  return (
    <View style={styles.header}>
      <FirmHead name={firm} />
      <Touchable
        style={styles.profile}
        aria-label={`Profile of ${fullName}. ${lastLogin}`}
        onPress={() => AppNavigator.navigate('UserProfile')}
      >
        <InitialBadge name={fullName} />
        <View style={styles.person}>
          <Text style={styles.name}>{fullName}</Text>
          <Text style={styles.lastLogin}>{lastLogin}</Text>
        </View>
      </Touchable>
    </View>
  );
}
