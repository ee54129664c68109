import { Directory, Paths } from 'expo-file-system';

const FOLDER = 'customer';

/** For files that have something of the customer in them: they go when the customer does. */
export function openCustomerFolder(): Directory {
  const folder = new Directory(Paths.cache, FOLDER);
  folder.create({ idempotent: true });
  return folder;
}

/** The system leaves the photos there that were taken, picked and cut. */
const PHOTO_FOLDERS = ['ImagePicker', 'ImageManipulator'];

export async function deleteCustomerFiles(): Promise<void> {
  for (const name of [FOLDER, ...PHOTO_FOLDERS]) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
