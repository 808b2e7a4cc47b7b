import { Text } from 'react-native';

import { enterApp } from '@/session/enterApp';

export const VerifyPINScreen = () => <Text onPress={enterApp}>Verify 4-digit security PIN</Text>;
