import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { openCustomerFolder } from '../customerFiles';
import type { ImageFile, ShareOptions } from './ShareOptions';

/** The form in which this platform takes a picture to share. */
export const IMAGE_FORM = 'tmpfile';

/** Whoever gets the image sees the name of its file, so the file is given that name first. */
export async function shareImage({ uri, name, mimeType }: ImageFile, _: ShareOptions) {
  // One system hands back a bare path.
  const image = new File(uri.startsWith('/') ? `file://${uri}` : uri);
  const named = new File(openCustomerFolder(), name);
  await image.move(named, { overwrite: true });
  await shareAsync(named.uri, { mimeType });
}
