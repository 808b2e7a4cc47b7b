import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the phone is; it fails when the investor does not want to tell. */
export async function findPosition(): Promise<Position> {
  if (!(await requestForegroundPermissionsAsync()).granted) throw new Error('No position');
  const { latitude, longitude } = (await getCurrentPositionAsync()).coords;
  return { latitude, longitude };
}
