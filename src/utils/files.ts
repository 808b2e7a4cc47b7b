import { deletePath, namesInFolder } from '@/platform/files';

interface PickedPicture {
  height?: number;
  width?: number;
  type?: string;
  uri?: string;
  fileName?: string | null;
  fileSize?: number;
}

/**
 * The first picture of a picker's answer; an empty record when there is none. The app's own screens go through
 * `takePicture`.
 */
export const imagePickerResponseHandler = (response: { assets?: PickedPicture[] | null } = {}): PickedPicture => {
  const picture = response.assets?.[0];
  if (!picture) return {};
  const { height, width, type, uri, fileName, fileSize } = picture;
  return { height, width, type, uri, fileName, fileSize };
};

type CachedFiles = { isFile: true; dirPath: string } | { isFile?: false; dirPath: string; fileName: string };

/**
 * Deletes a path with all that it holds, or those entries of a folder whose name contains `fileName`. Signatures need it
 * no more: they go with their papers.
 */
export const deleteSignImagesFromCache = async (files: CachedFiles) => {
  const { dirPath } = files;
  if (files.isFile) return deletePath(dirPath);
  for (const name of await namesInFolder(dirPath)) {
    if (name.includes(files.fileName)) await deletePath(`${dirPath}/${name}`);
  }
};
