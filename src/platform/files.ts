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
const papers = /^(ImagePicker|ImageManipulator|DocumentPicker|Camera|signature_.*)$/;

/** Deletes all pictures, films, documents and drawings that the investor has given this app. */
export const deletePapers = async () => {
  for (const entry of Paths.cache.list()) if (papers.test(entry.name)) entry.delete();
};
