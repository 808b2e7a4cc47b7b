import { Text, View } from 'react-native';

import { AppNavigator } from '@/session/navigator';

export const SplashScreen = () => (
  <View>
    <Text onPress={() => AppNavigator.replace('Login')}>splash</Text>
  </View>
);
