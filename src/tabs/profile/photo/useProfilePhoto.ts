import { deleteItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { makeSmallPhoto } from '@/platform/photos/makeSmallPhoto';

/** Sharp at the size of the avatar on screens with three pixels to a point. */
const SIDE = 300;

/** The customer's photo, which this device keeps. */
export function useProfilePhoto() {
  const userId = useAppSelector(selectUserId);
  const key = `${userId}:PROFILE_PHOTO`;
  const { data: uri } = useGetFromAsyncStorageQuery(key, { skip: !userId });
  return {
    uri,
    save: async (photo: string) =>
      setItemInAsyncStorage(key, await makeSmallPhoto(photo, SIDE), { throwError: true }),
    remove: () => deleteItemFromAsyncStorage(key),
  };
}
