import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';

/** For whatever has switched an offer on: the device remembers it, and the checklist's task is done. */
export function useNoteActivatedOffer() {
  const userId = useAppSelector(selectUserId);
  const finishTask = useChecklistOptimisticCacheUpdate();
  return () => {
    void setItemInAsyncStorage(`${userId}:VANTU_TAP_OFFER_ACTIVATED`, BOOLEAN_ASYNC_STORAGE_TRUE);
    finishTask('activate-offer');
  };
}
