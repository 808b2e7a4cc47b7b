import { imagePickerOptions } from '@/config/tables/imagePicker';
import { deletePath } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';
import { lostPicture, mayPhotograph, pickPicture, type PickedPicture, type PictureOrigin } from '@/platform/picture';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';

import { showToast } from '../messages';
import { explainPermission } from '../permissions';

import { ImageCropView } from './ImageCropView';
import type { Ask } from './useOverlay';

/** The investor's own picture of a paper: its file, with that file's true kind and its name. */
export interface PaperPicture {
  uri: string;
  type: string;
  name: string;
}

type Cut = Omit<PaperPicture, 'name'>;

/** The part keeps the picture's name. An ending that no longer tells its kind gives way. */
const nameOf = (picked: PickedPicture, cut: Cut) =>
  cut.type === picked.type ? picked.name : picked.name.replace(/(\.\w+)?$/, cut.type.replace('image/', '.'));

async function crop(picked: PickedPicture, ask: Ask): Promise<PaperPicture | undefined> {
  const cut = await ask<Cut>((answer) => <ImageCropView picture={picked} close={() => answer()} onCrop={answer} />);
  dropPicture(picked);
  return cut && { ...cut, name: nameOf(picked, cut) };
}

const forgetPlace = () => void keyValueStore.removeMany([keys.pictureFor]).catch(() => {});

/**
 * Leads through the camera or the gallery and the crop to one picture; nothing when the investor turns back. The phone
 * notes for which place it is, because Android may end the app behind the camera.
 */
export async function takePicture(origin: PictureOrigin, ask: Ask, place: string) {
  if (origin === 'camera' && !(await mayPhotograph())) {
    explainPermission('camera');
    return undefined;
  }
  try {
    void save(keys.pictureFor, place);
    const picked = await pickPicture(origin, imagePickerOptions.quality).finally(forgetPlace);
    return picked && (await crop(picked, ask));
  } catch {
    showToast('Problem in getting image from Photo Library/Camera');
    return undefined;
  }
}

/** The picture that was taken for this place while the app had been ended. */
export async function findLostPicture(ask: Ask, place: string) {
  try {
    if ((await getStorageItems(keys.pictureFor)) !== place) return undefined;
    forgetPlace();
    const picked = await lostPicture();
    return picked && (await crop(picked, ask));
  } catch {
    // Whoever has not asked for it just now takes a new one.
    return undefined;
  }
}

/** A paper's file must not outlive its use. */
export const dropPicture = (picture?: { uri: string }) => {
  if (picture?.uri) deletePath(picture.uri).catch(() => {});
};
