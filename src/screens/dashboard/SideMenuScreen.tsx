import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Text } from 'react-native';

export const SideMenuScreen = (_: DrawerContentComponentProps) => <Text>menu</Text>;
