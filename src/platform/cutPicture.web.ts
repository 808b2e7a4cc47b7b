import type { Frame, PickedPicture } from './picture';

/** The only copy that it leaves behind is the part itself: pictures of papers must not outlive their use. */
export async function cutPicture({ uri, type }: PickedPicture, { x, y, width, height }: Frame, compress: number) {
  const picture = Object.assign(new Image(), { src: uri });
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(picture, -x, -y);
  const format = type === 'image/png' ? type : 'image/jpeg';
  const part = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, format, compress));
  if (!part) throw new Error('No picture');
  return { uri: URL.createObjectURL(part), type: format };
}
