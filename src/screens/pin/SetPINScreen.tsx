import { Text } from 'react-native';

import { enterApp } from '@/session/enterApp';

export const SetPINScreen = () => <Text onPress={enterApp}>Please create your security PIN</Text>;
