import { File, Paths } from 'expo-file-system';

/** Keeps a drawing, which comes as the address of its own data, in a file. */
export async function keepDrawing(address: string) {
  const file = new File(Paths.cache, `signature_${Date.now()}.png`);
  file.write(address.replace('data:image/png;base64,', ''), { encoding: 'base64' });
  return file.uri;
}
