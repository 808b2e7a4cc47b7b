import { Directory, File, Paths } from 'expo-file-system';

const addressOf = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** Deletes a file, or a folder with all that it holds. */
export const deletePath = async (path: string) => {
  const address = addressOf(path);
  const entry = Paths.info(address).isDirectory ? new Directory(address) : new File(address);
  entry.delete();
};

export const namesInFolder = async (path: string) => new Directory(addressOf(path)).list().map(({ name }) => name);

/** Where the phone's pickers and its camera leave what they took for this app, and where drawings lie. */
const pictures = /^(ImagePicker|ImageManipulator|Camera|signature_.*)$/;

/** Deletes all pictures, films and drawings that this app has made. */
export const deletePictures = async () => {
  for (const entry of Paths.cache.list()) if (pictures.test(entry.name)) entry.delete();
};
