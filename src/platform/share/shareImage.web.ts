import type { ImageFile, ShareOptions } from './ShareOptions';

/** The form in which this platform takes a picture to share. */
export const IMAGE_FORM = 'data-uri';

/** A browser that has no share sheet for files, or withholds it, saves the image instead. */
export async function shareImage(image: ImageFile, { failOnCancel }: ShareOptions) {
  const content = await (await fetch(image.uri)).blob();
  const files = [new File([content], image.name, { type: image.mimeType })];
  if (!navigator.canShare?.({ files })) return save(image);
  try {
    await navigator.share({ files });
  } catch (error) {
    const reason = error instanceof Error ? error.name : undefined;
    if (reason === 'NotAllowedError') save(image);
    else if (reason !== 'AbortError' || failOnCancel) throw error;
  }
}

function save({ uri, name }: ImageFile): void {
  Object.assign(document.createElement('a'), { href: uri, download: name }).click();
}
