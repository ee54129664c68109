import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { baseLogger } from '@/core/logger/baseLogger';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { getLaunchArgument } from '@/core/settings/environment';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useOpenOnBalance } from './useOpenOnBalance';

const creditCardFTUXLogger = baseLogger.extend('Credit Card FTUX');

/** Welcomes new card holders, once. */
export function useNavigateToCreditCardFTUX() {
  const { isFirstTime, isLoading, markAsSeen } = useWelcomeFTUXControl();
  const isCreditCardEnabled = useAppSelector(selectIsCreditCardUser);
  const isSkipped = getLaunchArgument<boolean>('e2eShouldSkipCreditCardFTUX') === true;
  const openWelcome = useOpenRoute('CreditCardWelcomeFTUX');
  useOpenOnBalance({
    module: 'credit-card-interstitial',
    isReady: !isLoading,
    isDue: isFirstTime && isCreditCardEnabled && !isSkipped,
    open: () => {
      creditCardFTUXLogger.info('Navigating to Credit Card Welcome FTUX');
      void markAsSeen();
      openWelcome();
    },
    onSkip: () =>
      creditCardFTUXLogger.info(
        `Skipping Credit Card Welcome FTUX, isFirstTime: ${isFirstTime}, isCreditCardEnabled: ${isCreditCardEnabled}, e2eShouldSkipCreditCardFTUX: ${isSkipped}`,
      ),
  });
}

/** Whether the card holder has been welcomed on this device. */
function useWelcomeFTUXControl() {
  const userId = useAppSelector(selectUserId);
  const { storedValue, ...marker } = useSeenMarker(`${userId}:SEEN_CRCD_WELCOME_FTUX`);
  const markAsSeen = () => {
    creditCardFTUXLogger.info(
      `Marking Credit Card Welcome FTUX as seen, previous value: ${storedValue}`,
    );
    return marker.markAsSeen();
  };
  return { ...marker, markAsSeen };
}
