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

export const deletePhotoFiles = async (): Promise<void> => deleteFolders(PHOTO_FOLDERS);

export const deleteCustomerFiles = async (): Promise<void> =>
  deleteFolders([FOLDER, ...PHOTO_FOLDERS]);

function deleteFolders(names: string[]) {
  for (const name of names) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
