import { useContext } from 'react';
import { selectPollAvailable } from '@/core/app/appSelectors';
import { SessionManagerContext } from '@/core/managers/SessionManagerContext';
import { useAppSelector } from '@/core/store/hooks';

/** Whether the Discover tab has something that the customer hasn't seen. */
export function useVantuUpsCarousels() {
  const isSessionLoading = useContext(SessionManagerContext)?.isLoading ?? true;
  const isPollAvailable = useAppSelector(selectPollAvailable);
  return { isNewContent: !isSessionLoading && isPollAvailable };
}
