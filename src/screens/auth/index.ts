import { LoginScreen } from './LoginScreen';

export const screens = { Login: LoginScreen };
