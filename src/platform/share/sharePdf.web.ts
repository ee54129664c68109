import { shareImage } from './shareImage';

/** Offers a document in the browser's share sheet, or saves it where there is none for files. */
export async function sharePdf(content: string, name: string): Promise<void> {
  const mimeType = 'application/pdf';
  const uri = URL.createObjectURL(new Blob([content], { type: mimeType }));
  await shareImage({ uri, name, mimeType }, { failOnCancel: false });
  // A download that has begun still reads from there.
  setTimeout(() => URL.revokeObjectURL(uri), 60_000);
}
