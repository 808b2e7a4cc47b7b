/*
 * Asks the system for one permission at a time and brings the answers of different libraries down
 * to one set of results. Callers go through requestPermission, which looks the kind up in a table.
 */
import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, PermissionsAndroid, type Permission } from 'react-native';

export type PermissionKind = 'camera' | 'location' | 'microphone' | 'storage' | 'notifications';
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';

const askAndroid = async (permission: Permission): Promise<PermissionResult> => {
  const answer = await PermissionsAndroid.request(permission);
  // After this answer Android shows its dialog no more, so only the settings can help.
  return answer === 'never_ask_again' ? 'blocked' : answer;
};

/**
 * Knows just yes or no: a lasting refusal comes out as 'denied' here, not as 'blocked'.
 */
const ask = async (request: () => Promise<{ granted: boolean }>): Promise<PermissionResult> =>
  (await request()).granted ? 'granted' : 'denied';

const requests: Record<PermissionKind, () => Promise<PermissionResult>> = {
  camera: () => ask(Camera.requestCameraPermissionsAsync),
  microphone: () => ask(Camera.requestMicrophonePermissionsAsync),
  location: () => ask(requestForegroundPermissionsAsync),
  storage: () => askAndroid(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE),
  notifications: () => askAndroid(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS),
};

export const requestPermission = (kind: PermissionKind) => requests[kind]();

export const openAppSettings = () => Linking.openSettings();
