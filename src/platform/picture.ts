import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';

export type PictureOrigin = 'camera' | 'gallery';

export interface PickedPicture {
  uri: string;
  type: string;
  /** The file's own name, as the investor knows it. */
  name: string;
  width: number;
  height: number;
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A phone refuses the camera to an app that has not asked for it. */
export const mayPhotograph = async () => (await requestCameraPermissionsAsync()).granted;

function pictureIn({ canceled, assets }: ImagePickerResult): PickedPicture | undefined {
  if (canceled) return undefined;
  const [picture] = assets;
  if (!picture?.width || !picture.height) throw new Error('No picture');
  const { uri, width, height, mimeType, fileName } = picture;
  const name = fileName || uri.slice(uri.lastIndexOf('/') + 1);
  return { uri, width, height, type: mimeType ?? 'image/jpeg', name };
}

/** One picture with its true kind; nothing when the investor turned back. */
export async function pickPicture(origin: PictureOrigin, quality: number) {
  const open = origin === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  return pictureIn(await open({ mediaTypes: ['images'], quality }));
}

/** What came back from the camera or the gallery after Android had ended the app behind it. It is handed over once. */
export async function lostPicture() {
  const result = await getPendingResultAsync();
  return result && 'canceled' in result ? pictureIn(result) : undefined;
}
