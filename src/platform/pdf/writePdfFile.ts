import { Directory, File } from 'expo-file-system';
import { createUuid } from '../createUuid';
import { openCustomerFolder } from '../customerFiles';
import type { PdfFile } from './PdfFile';

/** Whoever is sent the file sees its name, so two of one name lie in folders of their own. */
export async function writePdfFile(base64: string, name: string): Promise<PdfFile> {
  const folder = new Directory(openCustomerFolder(), createUuid());
  folder.create();
  const file = new File(folder, name);
  try {
    await file.write(base64, { encoding: 'base64' });
  } catch (error) {
    folder.delete();
    throw error;
  }
  return { url: file.uri, remove: () => folder.delete() };
}
