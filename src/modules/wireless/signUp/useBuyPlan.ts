import { useEffect, useState } from 'react';
import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { livePortingOf } from '@/domain/wireless/planStage';
import { useCreateSubscription } from '@/domain/wireless/subscriptionCommands';
import type { SignUpEnd, WirelessNavigation } from '../routes';
import './checkoutStrings';

const logger = new EnhancedLogger({ namespace: 'CheckoutScreen', teamTag: 'WIRE' });

type Purchase = { wirelessId: string; planId?: string; isBackupWanted: boolean };

/** Buys the plan once, waits until the customer has it, and leads on to the line's own first steps. */
export function useBuyPlan(navigation: WirelessNavigation) {
  const dispatch = useAppDispatch();
  const runAlone = useOneAtATime();
  const [isBuying, setIsBuying] = useState(false);
  const { createWirelessSubscription } = useCreateSubscription();
  // The page that says so is there as soon as the plan is bought, or the header's name would be heard in its place.
  useEffect(() => {
    fetchAhead(() => import('../activation/WelcomeNewNumberScreen')).catch(() => {});
  }, []);

  const buy = ({ wirelessId, planId, isBackupWanted }: Purchase) =>
    runAlone(async () => {
      setIsBuying(true);
      try {
        const subscription = await createWirelessSubscription({ wirelessId, plan_id: planId });
        navigation.reset(stepsAfter(subscription, isBackupWanted));
      } catch (error) {
        if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
        logger.error('Failed to buy the phone plan', { error });
        const [headerText, subheaderText] = explainPurchase(error);
        dispatch(
          showErrorModal({
            headerText,
            subheaderText,
            buttonText: templateTs1('gotIt'),
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      }
      setIsBuying(false);
    });
  return { buy, isBuying };
}

/** The plan's own page lies below whatever is still to do, so that going back never leads to the checkout. */
function stepsAfter(subscription: WirelessSubscription, isBackupWanted: boolean) {
  const { phone_number = '', sim_installed_at } = subscription;
  const porting = livePortingOf(subscription.porting);
  const routes: { name: string; params?: object }[] = [{ name: 'WirelessLanding' }];
  // Nobody has to be told of a number that came along and is here: the plan's page says what is left to do.
  if (!sim_installed_at && porting?.status !== 'completed') {
    const end: SignUpEnd = porting
      ? { currentCarrier: porting.donorProvider ?? '' }
      : { newPhoneNumber: formatPhoneNumberForDisplay(phone_number) };
    if (isBackupWanted) {
      const first = { screen: 'Primer', params: end };
      routes.push({ name: 'BackupPaymentMethod', params: first });
    } else {
      routes.push({ name: porting ? 'WelcomePortingNumber' : 'WelcomeNewNumber', params: end });
    }
  }
  return { index: routes.length - 1, routes } as Parameters<WirelessNavigation['reset']>[0];
}

/** Says first whether money moved. Once the plan is bought, only the wait for it can fail. */
function explainPurchase(error: unknown): [string, string] {
  if (error instanceof PollingError) {
    return [templateTs1('wirelessCheckoutSlowHeader'), templateTs1('wirelessCheckoutSlowBody')];
  }
  if (isReplyLost(error)) {
    return [
      templateTs1('wirelessCheckoutUnknownHeader'),
      templateTs1('wirelessCheckoutUnknownBody'),
    ];
  }
  if (isNotSent(error)) {
    return [
      templateTs1('wirelessCheckoutNotSentHeader'),
      templateTs1('wirelessCheckoutNotSentBody'),
    ];
  }
  return [templateTs1('wirelessCheckoutRefusedHeader'), templateTs1('wirelessCheckoutRefusedBody')];
}
