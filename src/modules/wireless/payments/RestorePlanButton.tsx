import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { canRestore } from '@/domain/wireless/planStage';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import type { WirelessNavigation } from '../routes';
import { useRestorePlan } from './useRestorePlan';
import './strings';

interface RestorePlanButtonProps {
  subscription?: WirelessSubscription;
  navigation: WirelessNavigation;
}

/** Says what it costs where the plan has ended, and with it what was paid. */
export function RestorePlanButton({ subscription, navigation }: RestorePlanButtonProps) {
  const hasEnded = Boolean(subscription?.ended_at);
  const { quote, error, refetch } = useWirelessCheckoutQuote(
    hasEnded ? subscription?.wireless_id : undefined,
  );
  const { restore, isRestoring } = useRestorePlan(navigation);
  if (!subscription || !canRestore(subscription)) return null;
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
