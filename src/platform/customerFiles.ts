import { Directory, Paths } from 'expo-file-system';
import { NativeModules } from 'react-native';

const FOLDER = 'customer';

/** For files that have something of the customer in them: they go when the customer does. */
export function openCustomerFolder(): Directory {
  const folder = new Directory(Paths.cache, FOLDER);
  folder.create({ idempotent: true });
  return folder;
}

/** Where the system leaves photos that were taken, picked and cut; on Android also those for a web page, such as an ID. */
function findPhotoFolders(): Directory[] {
  const { SDCardDir } = NativeModules.ReactNativeBlobUtil?.getConstants() ?? {};
  const folders = ['ImagePicker', 'ImageManipulator'].map(
    (name) => new Directory(Paths.cache, name),
  );
  return SDCardDir ? [...folders, new Directory(`file://${SDCardDir}`)] : folders;
}

export const deletePhotoFiles = async (): Promise<void> => deleteFolders(findPhotoFolders());

export const deleteCustomerFiles = async (): Promise<void> =>
  deleteFolders([new Directory(Paths.cache, FOLDER), ...findPhotoFolders()]);

function deleteFolders(folders: Directory[]) {
  for (const folder of folders) if (folder.exists) folder.delete();
}
