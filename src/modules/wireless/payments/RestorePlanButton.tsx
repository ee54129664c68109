import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { canRestore } from '@/domain/wireless/planStage';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import type { WirelessNavigation } from '../routes';
import { useRestorePlan } from './useRestorePlan';
import '../signUp/strings';
import './strings';

interface RestorePlanButtonProps {
  subscription?: WirelessSubscription;
  navigation: WirelessNavigation;
}

/**
 * Says what it costs where the plan has ended, and with it what was paid. It's paid from a checking account: whoever has
 * closed theirs opens one first, if they may have it.
 */
export function RestorePlanButton({ subscription, navigation }: RestorePlanButtonProps) {
  const hasEnded = Boolean(subscription?.ended_at);
  const { quote, error, refetch } = useWirelessCheckoutQuote(
    hasEnded ? subscription?.wireless_id : undefined,
  );
  const { restore, isRestoring } = useRestorePlan(navigation);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offerChecking = useCheckingOffer({ trigger: 'TAMLO_DEFAULT' });
  if (!subscription || !canRestore(subscription)) return null;
  if (hasEnded && !hasChecking) {
    return offerChecking ? (
      <Button
        variant="secondary"
        color="productWireless"
        onPress={offerChecking}
        testID="wireless-restore-get-checking"
      >
        {templateTs1('wirelessMarketingGetChecking')}
      </Button>
    ) : (
      <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
        {templateTs1('wirelessMarketingNeedsChecking')}
      </Text>
    );
  }
  const isPriceMissing = hasEnded && !quote;
  const hasFailed = isPriceMissing && error !== undefined;
  const label = quote
    ? templateTs1('wirelessPaymentsRestoreForButton', {
        total: toCurrencyFormatFromPennies(quote.total.amount),
      })
    : templateTs1('wirelessPaymentsRestoreButton');
  return (
    <CarefulButton
      variant="secondary"
      color="productWireless"
      loading={isRestoring || (isPriceMissing && !hasFailed)}
      onPress={hasFailed ? refetch : () => restore(subscription)}
      analytics={['WirelessRestorePlanButton']}
      testID="wireless-restore-plan-button"
    >
      {hasFailed ? templateTs1('wirelessPaymentsReloadPriceButton') : label}
    </CarefulButton>
  );
}
