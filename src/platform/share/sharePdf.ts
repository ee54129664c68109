import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { openCustomerFolder } from '../customerFiles';

/** Offers a document in the device's share sheet, from which it can also be printed or kept. */
export async function sharePdf(content: string, name: string): Promise<void> {
  const file = new File(openCustomerFolder(), name);
  file.create({ overwrite: true });
  await file.write(content);
  await sharePdfFile({ url: file.uri, name });
}

/** The same for one that lies on the device already, under its name. */
export const sharePdfFile = ({ url }: { url: string; name: string }): Promise<void> =>
  shareAsync(url, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
