import { Text } from 'react-native';

import { AppNavigator } from '@/session/navigator';

export const LoginScreen = () => <Text onPress={() => AppNavigator.setShowAuth(false)}>login</Text>;
