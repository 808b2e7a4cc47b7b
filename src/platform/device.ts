import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const platformOS: string = Platform.OS;

/** What the phone says of the installed app; a browser says nothing. */
export const installedApp = {
  version: Application.nativeApplicationVersion,
  bundleId: Application.applicationId,
};

export const androidAPILevel = async () => Device.platformApiLevel ?? 0;
