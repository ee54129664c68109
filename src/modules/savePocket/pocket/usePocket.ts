import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectPocket } from '@/domain/banking/pockets/pocketSelectors';

/** More than a page needs to close once its pocket was deleted there. */
const TIME_TO_LEAVE_MS = 3 * ONE_SEC_IN_MS;

/** A pocket as the list of all knows it, and what has come of reading that. */
export function usePocket(pocketId: string) {
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingPocketsQuery({ userId });
  const listed = useAppSelector(selectPocket(userId, pocketId));
  // One that was deleted or left just now stays in view until the screen has gone.
  const [pocket, setPocket] = useState(listed);
  if (listed && listed !== pocket) setPocket(listed);
  const isListed = listed !== undefined;
  useEffect(() => {
    if (isListed) return;
    // Where the screen stays, it was done on another device.
    const timer = setTimeout(() => setPocket(undefined), TIME_TO_LEAVE_MS);
    return () => clearTimeout(timer);
  }, [isListed]);
  return { pocket, query };
}
