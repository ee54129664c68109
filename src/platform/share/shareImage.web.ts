import { bytesOf } from '../bytesOf';
import type { ImageFile, ShareOptions } from './ShareOptions';

/** The form in which this platform takes a picture to share. */
export const IMAGE_FORM = 'data-uri';

export const shareImage = ({ uri, name, mimeType }: ImageFile, options: ShareOptions) =>
  shareFile(new File([bytesOf(uri)], name, { type: mimeType }), options);

/** A browser that has no share sheet for files, or withholds it, saves the file instead. */
export async function shareFile(file: File, { failOnCancel }: ShareOptions) {
  const files = [file];
  if (!navigator.canShare?.({ files })) return save(file);
  try {
    await navigator.share({ files });
  } catch (error) {
    const reason = error instanceof Error ? error.name : undefined;
    if (reason === 'NotAllowedError') save(file);
    else if (reason !== 'AbortError' || failOnCancel) throw error;
  }
}

function save(file: File): void {
  const url = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href: url, download: file.name }).click();
  // A download that has begun still reads from there.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}
