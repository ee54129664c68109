/*
 * Keeps the seen marker of the card welcome under a key that contains the user's id, so customers
 * sharing a device don't share it.
 */
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { creditCardFTUXLogger } from './creditCardFTUXLogger';

/** Whether the card holder has been welcomed on this device. */
export function useWelcomeFTUXControl() {
  const userId = useAppSelector(selectUserId);
  const { storedValue, ...marker } = useSeenMarker(`${userId}:SEEN_CRCD_WELCOME_FTUX`);
  const markAsSeen = () => {
    creditCardFTUXLogger.info(
      `Marking Credit Card Welcome FTUX as seen, previous value: ${storedValue}`,
    );
    return marker.markAsSeen();
  };
  // The spread comes first, so the logging `markAsSeen` replaces the marker's own.
  return { ...marker, markAsSeen };
}
