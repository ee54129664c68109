import { explainFailure } from '@/core/api/explainFailure';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { canRestore } from '@/domain/wireless/planStage';
import { useResumeSubscription } from '@/domain/wireless/subscriptionCommands';
import type { WirelessNavigation } from '../routes';
import '../landing/strings';
import './strings';

const logger = new EnhancedLogger({ namespace: 'WirelessPaymentsScreen', teamTag: 'WIRE' });

/** Brings a canceled plan back, and says until when it is paid for. */
export function useRestorePlan(navigation: WirelessNavigation) {
  const dispatch = useAppDispatch();
  const { run, isBusy } = useUninterrupted();
  const { resumeWirelessSubscription } = useResumeSubscription();

  const restore = (subscription: WirelessSubscription) =>
    run(async () => {
      if (!canRestore(subscription)) return;
      try {
        const { current_period } = await resumeWirelessSubscription();
        navigation.replace('PlanRestored', { endDate: current_period?.end });
      } catch (error) {
        const { wireless_id: wirelessId, subscription_id: subscriptionId } = subscription;
        logger.error('Failed to resume wireless plan', { error, wirelessId, subscriptionId });
        dispatch(
          showErrorModal({
            ...explainFailure(error, templateTs1('wirelessThing'), {
              headerText: templateTs1('wirelessSubscriptionResumeErrorDialogHeaderTitle'),
              subheaderText: templateTs1('wirelessSubscriptionResumeErrorDialogBody'),
            }),
            buttonText: templateTs1('wirelessSubscriptionResumeErrorDialogPrimaryButtonText'),
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      }
    });
  return { restore, isRestoring: isBusy };
}
