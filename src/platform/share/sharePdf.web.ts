import { shareImage } from './shareImage';

const mimeType = 'application/pdf';

/** Offers a document in the browser's share sheet, or saves it where there is none for files. */
export async function sharePdf(content: string, name: string): Promise<void> {
  const url = URL.createObjectURL(new Blob([content], { type: mimeType }));
  await sharePdfFile({ url, name });
  // A download that has begun still reads from there.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

/** The same for one that the browser keeps already. */
export const sharePdfFile = ({ url, name }: { url: string; name: string }): Promise<void> =>
  shareImage({ uri: url, name, mimeType }, { failOnCancel: false });
