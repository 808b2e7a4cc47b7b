import { getDocumentAsync } from 'expo-document-picker';

import type { PickedFile } from './formFile';

/** Lets the investor choose a document. The app gets a copy, which it deletes once it is done with it. */
export async function pickDocument(type: string): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type, copyToCacheDirectory: true });
  const file = assets?.[0];
  return file && { uri: file.uri, name: file.name, type: file.mimeType ?? type };
}
