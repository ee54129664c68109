import { Button } from 'vantu-ui/molecules/button/Button';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { canRestore } from '@/domain/wireless/planStage';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import type { WirelessNavigation } from '../routes';
import { useRestorePlan } from './useRestorePlan';
import '../signUp/checkoutStrings';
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
  if (hasEnded && !quote && error) {
    return (
      <LoadFailedCard
        title={templateTs1('wirelessCheckoutLoadFailed')}
        onRetry={refetch}
        testID="wireless-restore-plan-load-failed"
      />
    );
  }
  const total = quote ? toCurrencyFormatFromPennies(quote.total.amount) : '';
  return (
    <Button
      variant="secondary"
      color="productWireless"
      loading={isRestoring || (hasEnded && !quote)}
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
