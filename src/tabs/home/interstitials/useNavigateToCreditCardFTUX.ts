/*
 * Opens the card welcome when its module gets its turn on `Balance`. The seen marker, the
 * enrollment, a launch argument and the route together decide whether it is due, and
 * `useOpenOnBalance` hands that decision to the sequencer. Opening it also sets the marker, which
 * ends `isFirstTime` for later visits.
 */
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { getLaunchArgument } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { creditCardFTUXLogger as logger } from './creditCardFTUXLogger';
import { useOpenOnBalance } from './useOpenOnBalance';
import { useWelcomeFTUXControl } from './useWelcomeFTUXControl';

/** Welcomes new card holders, once. */
export function useNavigateToCreditCardFTUX() {
  const { isFirstTime, isLoading, markAsSeen } = useWelcomeFTUXControl();
  const isCreditCardEnabled = useAppSelector(selectIsCreditCardUser);
  // Only a strict `true` skips the welcome; an absent argument leaves it on.
  const isSkipped = getLaunchArgument<boolean>('e2eShouldSkipCreditCardFTUX') === true;
  const openWelcome = useOpenRoute('CreditCardWelcomeFTUX');
  useOpenOnBalance({
    module: 'credit-card-interstitial',
    isReady: !isLoading,
    isDue: isFirstTime && isCreditCardEnabled && !isSkipped && openWelcome !== undefined,
    open: () => {
      logger.info('Navigating to Credit Card Welcome FTUX');
      // Not awaited, so the navigation doesn't wait for storage.
      void markAsSeen();
      openWelcome?.();
    },
    onSkip: () =>
      logger.info(
        `Skipping Credit Card Welcome FTUX, isFirstTime: ${isFirstTime}, isCreditCardEnabled: ${isCreditCardEnabled}, e2eShouldSkipCreditCardFTUX: ${isSkipped}`,
      ),
  });
}
