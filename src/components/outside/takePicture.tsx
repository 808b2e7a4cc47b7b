import { imagePickerOptions } from '@/config/tables/imagePicker';
import { deletePath } from '@/platform/files';
import { mayPhotograph, pickPicture, type PictureOrigin } from '@/platform/picture';

import { showToast } from '../messages';
import { explainPermission } from '../permissions';

import { ImageCropView } from './ImageCropView';
import type { Ask } from './useOverlay';

/** The investor's own picture of a paper: its file and that file's true kind. */
export interface PaperPicture {
  uri: string;
  type: string;
}

/** Leads through the camera or the gallery and the crop to one picture; nothing when the investor turns back. */
export async function takePicture(origin: PictureOrigin, ask: Ask): Promise<PaperPicture | undefined> {
  if (origin === 'camera' && !(await mayPhotograph())) {
    explainPermission('camera');
    return undefined;
  }
  try {
    const picked = await pickPicture(origin, imagePickerOptions.quality);
    if (!picked) return undefined;
    const cut = await ask<PaperPicture>((answer) => (
      <ImageCropView picture={picked} close={() => answer()} onCrop={answer} />
    ));
    dropPicture(picked);
    return cut;
  } catch {
    showToast('Problem in getting image from Photo Library/Camera');
    return undefined;
  }
}

/** A paper's file must not outlive its use. */
export const dropPicture = (picture?: { uri: string }) => {
  if (picture?.uri) deletePath(picture.uri).catch(() => {});
};
