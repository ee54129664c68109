import { useEffect } from 'react';
import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import { useBankingTargets } from '../useBankingTargets';
import { getBulletinActiveIndex } from './getBulletinActiveIndex';
import { SAVE_BULLETINS, type SaveBulletinId } from './saveBulletins';
import { useOpenNewGoal } from './useOpenNewGoal';

/** The bulletin that has its turn, among those that concern the customer. */
export function useGetActiveSaveBulletinId(): SaveBulletinId | undefined {
  const userId = useAppSelector(selectUserId);
  const { isPlusUser } = useIsPlusUser({});
  const hasGoal = useAppSelector(selectSavingsGoals(userId)).length > 0;
  const canSetGoal = useOpenNewGoal() !== undefined;
  const hasAutosave = useAppSelector(selectPayAutosavePocket(userId)) !== undefined;
  const directDeposit = useCandidate(userId, 'direct-deposit', !isPlusUser);
  const goal = useCandidate(userId, 'savings-goal', !hasGoal && canSetGoal);
  const autosave = useCandidate(userId, 'pay-autosave', !hasAutosave);
  const firstViewedKey = `${userId}:SAVE_BULLETIN_FIRST_VIEWED_DATE`;
  const firstViewed = useGetFromAsyncStorageQuery(firstViewedKey);

  const isLoading = [directDeposit, goal, autosave, firstViewed].some((marker) => marker.isLoading);
  const candidates = [directDeposit, goal, autosave].flatMap(({ id }) => id ?? []);
  const isFirstView = !isLoading && firstViewed.data === undefined && candidates.length > 0;
  useEffect(() => {
    if (isFirstView) void setItemInAsyncStorage(firstViewedKey, String(Date.now()));
  }, [isFirstView, firstViewedKey]);

  if (isLoading) return undefined;
  const firstViewedTime = firstViewed.data === undefined ? undefined : Number(firstViewed.data);
  const index = getBulletinActiveIndex(candidates, firstViewedTime);
  return index === undefined ? undefined : candidates[index];
}

/** The bulletin unless it doesn't concern the customer, was put away or would lead nowhere. */
function useCandidate(userId: string, id: SaveBulletinId, isWanted: boolean) {
  const { dismissedMarker, stack, screen } = SAVE_BULLETINS[id];
  const { data, isLoading } = useGetFromAsyncStorageQuery(`${userId}:${dismissedMarker}`);
  const hasScreens = useBankingTargets().has(stack, screen);
  return { id: isWanted && hasScreens && data === undefined ? id : undefined, isLoading };
}
