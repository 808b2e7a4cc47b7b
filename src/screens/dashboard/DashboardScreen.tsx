import { Text } from 'react-native';

import { AppNavigator } from '@/session/navigator';

export const DashboardScreen = () => <Text onPress={() => AppNavigator.setShowAuth(true)}>home</Text>;
