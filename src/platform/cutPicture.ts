import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { Frame, PickedPicture } from './picture';

/** Writes a part of a picture into a file of its own. What is no PNG becomes a JPEG. */
export async function cutPicture({ uri, type }: PickedPicture, { x, y, width, height }: Frame, compress: number) {
  const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const cut = await ImageManipulator.manipulate(uri).crop({ originX: x, originY: y, width, height }).renderAsync();
  return { uri: (await cut.saveAsync({ format, compress })).uri, type: `image/${format}` };
}
