/*
 * Picks the savings bulletin to show now, or undefined for none. Each bulletin is a candidate if
 * the customer still lacks what it suggests and has no dismissal stored. The first time there is a
 * candidate, the current time is stored; the time passed since then, counted in five-day turns,
 * chooses among the candidates. All state that lasts is kept in AsyncStorage under keys that begin
 * with the user id.
 */
import { useEffect } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';

type SaveBulletinId = 'direct-deposit' | 'savings-goal' | 'pay-autosave';

type SaveBulletinLook = {
  /** Under which it is kept that the customer has put the bulletin away. */
  dismissedMarker: string;
  icon: IconName;
  /** Keys of its texts. */
  header: string;
  body: string;
  button: string;
};

/** In the order in which they take turns. */
export const SAVE_BULLETINS: Record<SaveBulletinId, SaveBulletinLook> = {
  'direct-deposit': {
    dismissedMarker: 'SAVE_BULLETIN_DIRECT_DEPOSIT_DISMISSED',
    icon: 'CashControlDirectDeposit',
    header: 'saveBulletinDirectDepositHeader',
    body: 'saveBulletinDirectDepositBody',
    button: 'saveBulletinDirectDepositButton',
  },
  'savings-goal': {
    dismissedMarker: 'SAVE_BULLETIN_SET_GOAL_DISMISSED',
    icon: 'GoalsTarget',
    header: 'saveBulletinGoalHeader',
    body: 'saveBulletinGoalBody',
    button: 'saveBulletinGoalButton',
  },
  'pay-autosave': {
    dismissedMarker: 'SAVE_BULLETIN_PAY_AUTOSAVE_DISMISSED',
    icon: 'GenericPayAutosave',
    header: 'saveBulletinAutosaveHeader',
    body: 'saveBulletinAutosaveBody',
    button: 'saveBulletinAutosaveButton',
  },
};

/** The bulletin that has its turn, among those that concern the customer. */
export function useGetActiveSaveBulletinId(): SaveBulletinId | undefined {
  const userId = useAppSelector(selectUserId);
  const { isPlusUser } = useIsPlusUser({});
  const hasGoal = useAppSelector(selectSavingsGoals(userId)).length > 0;
  const hasAutosave = useAppSelector(selectPayAutosavePocket(userId)) !== undefined;
  // Called once per bulletin and without conditions, since each call runs a query hook.
  const directDeposit = useCandidate(userId, 'direct-deposit', !isPlusUser);
  const goal = useCandidate(userId, 'savings-goal', !hasGoal);
  const autosave = useCandidate(userId, 'pay-autosave', !hasAutosave);
  const firstViewedKey = `${userId}:SAVE_BULLETIN_FIRST_VIEWED_DATE`;
  const firstViewed = useGetFromAsyncStorageQuery(firstViewedKey);

  // A marker still being read looks the same as one that isn't there. Waiting for all four keeps a
  // dismissed bulletin from flashing up and a stored first date from being overwritten.
  const isLoading = [directDeposit, goal, autosave, firstViewed].some((marker) => marker.isLoading);
  // Drops the missing ids and keeps the order, which is the order of the turns.
  const candidates = [directDeposit, goal, autosave].flatMap(({ id }) => id ?? []);
  // The clock starts only when there is something to show, so a customer with no candidates
  // doesn't use up turns.
  const isFirstView = !isLoading && firstViewed.data === undefined && candidates.length > 0;
  // Writing to storage is a side effect and so can't happen during render. The hook returns
  // undefined until the stored date comes back through the query.
  useEffect(() => {
    if (isFirstView) void setItemInAsyncStorage(firstViewedKey, String(Date.now()));
  }, [isFirstView, firstViewedKey]);

  if (isLoading) return undefined;
  const firstViewedTime = firstViewed.data === undefined ? undefined : Number(firstViewed.data);
  // After 12 days floor(12 / 5) is 2: with three candidates that is the third, with two it wraps
  // to the first. A dismissal shortens the list and can therefore change the bulletin at once.
  const index = getBulletinActiveIndex(candidates, firstViewedTime);
  return index === undefined ? undefined : candidates[index];
}

/** The bulletin unless it doesn't concern the customer or was put away. */
function useCandidate(userId: string, id: SaveBulletinId, isWanted: boolean) {
  const { dismissedMarker } = SAVE_BULLETINS[id];
  const { data, isLoading } = useGetFromAsyncStorageQuery(`${userId}:${dismissedMarker}`);
  // The mere presence of a marker dismisses the bulletin, whatever its value.
  return { id: isWanted && data === undefined ? id : undefined, isLoading };
}

const ROTATION_MS = 5 * DAY_IN_MS;

/** Which of the bulletins has its turn: the next one after every five days. */
function getBulletinActiveIndex(
  ids: readonly string[],
  firstViewedTime?: number,
): number | undefined {
  // An empty list has to leave here, as a remainder by 0 is NaN.
  if (ids.length === 0 || firstViewedTime === undefined) return undefined;
  // If the device clock was set back, the difference is negative; 0 keeps the index from going
  // below the list.
  const elapsed = Math.max(Date.now() - firstViewedTime, 0);
  return Math.floor(elapsed / ROTATION_MS) % ids.length;
}
