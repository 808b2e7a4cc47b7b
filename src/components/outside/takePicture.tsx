import { imagePickerOptions } from '@/config/tables/imagePicker';
import { deletePath } from '@/platform/files';
import { mayPhotograph, pickPicture, type PickedPicture, type PictureOrigin } from '@/platform/picture';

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

/** Leads through the camera or the gallery and the crop to one picture; nothing when the investor turns back. */
export async function takePicture(origin: PictureOrigin, ask: Ask): Promise<PaperPicture | undefined> {
  if (origin === 'camera' && !(await mayPhotograph())) {
    explainPermission('camera');
    return undefined;
  }
  try {
    const picked = await pickPicture(origin, imagePickerOptions.quality);
    if (!picked) return undefined;
    const cut = await ask<Cut>((answer) => <ImageCropView picture={picked} close={() => answer()} onCrop={answer} />);
    dropPicture(picked);
    return cut && { ...cut, name: nameOf(picked, cut) };
  } catch {
    showToast('Problem in getting image from Photo Library/Camera');
    return undefined;
  }
}

/** A paper's file must not outlive its use. */
export const dropPicture = (picture?: { uri: string }) => {
  if (picture?.uri) deletePath(picture.uri).catch(() => {});
};
