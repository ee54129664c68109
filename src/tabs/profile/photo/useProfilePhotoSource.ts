import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { camera, type PhotoSource, photoLibrary } from '@/platform/photos/photoSources';

/** The system cuts the photo to a square before it hands it over. */
const DEFAULT_PROFILE_PHOTO_OPTIONS = {
  mediaTypes: ['images' as const],
  allowsEditing: true,
  aspect: [1, 1] as [number, number],
  quality: 1,
  base64: false,
  exif: false,
  allowsMultipleSelection: false,
};

const logger = new EnhancedLogger({ namespace: 'ProfilePhoto', teamTag: 'APP' });

/** Gets one photo; nothing when the customer cancels or there is none to be had. */
function useProfilePhotoSource(source: PhotoSource, failure: string) {
  const dispatch = useAppDispatch();
  return async (): Promise<string | undefined> => {
    try {
      const { status } = await source.getPermission();
      // The system's own screen knows what to say to whoever refuses.
      if (status !== 'granted') await source.requestPermission();
      const { canceled, assets } = await source.open(DEFAULT_PROFILE_PHOTO_OPTIONS);
      return canceled ? undefined : assets?.[0]?.uri;
    } catch (err) {
      logger.error(failure, { err });
      dispatch(showErrorModal());
      return undefined;
    }
  };
}

export const useSelectProfilePhoto = () =>
  useProfilePhotoSource(photoLibrary, 'Error selecting photo');
export const useTakeProfilePhoto = () => useProfilePhotoSource(camera, 'Error taking photo');
