import { useCallback } from 'react';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingChecklistApi } from '@/domain/activationChecklist/bankingChecklistApi';

/** Takes the checklist away until the back end is asked again. */
export function useHideChecklistOptimisticCacheUpdate() {
  const dispatch = useAppDispatch();
  const getUserId = useLazySelector(selectUserId);

  return useCallback(() => {
    dispatch(
      bankingChecklistApi.util.updateQueryData(
        'getBankingActivationChecklist',
        { userId: getUserId() },
        ([first]) => {
          if (first) first.visible = false;
        },
      ),
    );
  }, [dispatch, getUserId]);
}
