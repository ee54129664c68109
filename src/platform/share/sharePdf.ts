import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** Offers a document in the device's share sheet, from which it can also be printed or kept. */
export async function sharePdf(content: string, name: string): Promise<void> {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  await file.write(content);
  await shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
}
