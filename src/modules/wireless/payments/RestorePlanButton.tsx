import { Button } from 'vantu-ui/molecules/button/Button';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import type { WirelessNavigation } from '../routes';
import { canRestore, useRestorePlan } from './useRestorePlan';
import './strings';

interface RestorePlanButtonProps {
  subscription?: WirelessSubscription;
  navigation: WirelessNavigation;
}

/** Says what it costs where the plan has ended, and with it what was paid. */
export function RestorePlanButton({ subscription, navigation }: RestorePlanButtonProps) {
  const hasEnded = Boolean(subscription?.ended_at);
  const { quote } = useWirelessCheckoutQuote(hasEnded ? subscription?.wireless_id : undefined);
  const { restore, isRestoring } = useRestorePlan(navigation);
  if (!subscription || !canRestore(subscription)) return null;
  const total = quote ? toCurrencyFormatFromPennies(quote.total.amount) : '';
  return (
    <Button
      variant="secondary"
      color="productWireless"
      disabled={hasEnded && !quote}
      loading={isRestoring}
      onPress={() => restore(subscription)}
      analytics={['WirelessRestorePlanButton']}
      testID="wireless-restore-plan-button"
    >
      {hasEnded
        ? templateTs1('wirelessPaymentsRestoreForButton', { total })
        : templateTs1('wirelessPaymentsRestoreButton')}
    </Button>
  );
}
