import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProfileMenuItem } from '@/components/ProfileMenu';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfilePhoto } from './useProfilePhoto';
import { useSelectProfilePhoto, useTakeProfilePhoto } from './useProfilePhotoSource';
import './strings';

const logger = baseLogger.extend('ProfilePhoto');

/** The ways to another photo, and back to none. */
export function usePhotoMenuItems(onDone: () => void): ProfileMenuItem[] {
  const { uri, save, remove } = useProfilePhoto();
  const selectPhoto = useSelectProfilePhoto();
  const takePhoto = useTakeProfilePhoto();
  const dispatch = useAppDispatch();
  const toast = useToast();

  const change = async (work: () => Promise<string | undefined>) => {
    try {
      const header = await work();
      if (!header) return;
      onDone();
      toast.show({ header, product: 'Brand' });
    } catch (error) {
      logger.error('Unable to keep the photo', { error });
      dispatch(showErrorModal());
    }
  };
  const keep = async (getPhoto: () => Promise<string | undefined>) => {
    const photo = await getPhoto();
    if (!photo) return undefined;
    await save(photo);
    return templateTs1('profilePhotoUpdated');
  };

  const items: ProfileMenuItem[] = [
    {
      key: 'choose-photo',
      header: templateTs1('editProfilePhotoChoose'),
      icon: 'GenericImage',
      onPress: () => void change(() => keep(selectPhoto)),
      analytics: ['EditProfilePhotoChoose'],
    },
    {
      key: 'take-photo',
      header: templateTs1('editProfilePhotoTake'),
      icon: 'GenericCamera',
      onPress: () => void change(() => keep(takePhoto)),
      analytics: ['EditProfilePhotoTake'],
    },
  ];
  if (!uri) return items;
  return [
    ...items,
    {
      key: 'remove-photo',
      header: templateTs1('editProfilePhotoRemove'),
      icon: 'GenericCloseCircle',
      onPress: () =>
        void change(async () => {
          await remove();
          return templateTs1('profilePhotoRemoved');
        }),
      analytics: ['EditProfilePhotoRemove'],
    },
  ];
}
