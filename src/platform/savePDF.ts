import { Directory, File, Paths } from 'expo-file-system';
import { Platform, Share } from 'react-native';

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

/**
 * Keeps a document where the investor finds it again: an iPhone asks where it is to go; Android lets a folder be
 * chosen, but none that holds all downloads. The answer says where it lies now, unless the investor knows better.
 */
export async function savePDF(name: string, base64: string, title: string): Promise<string | undefined> {
  if (Platform.OS === 'ios') {
    const file = new File(Paths.document, name);
    file.create({ overwrite: true });
    file.write(bytesOf(base64));
    await Share.share({ url: file.uri, message: title }, { subject: title });
    return undefined;
  }
  const folder = await Directory.pickDirectoryAsync();
  folder.createFile(name, 'application/pdf').write(bytesOf(base64));
  return 'the folder you have chosen';
}
