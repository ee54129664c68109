import type { IconName } from 'vantu-ui/icons/icons';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { getTransferStage, livePortingOf } from '@/domain/wireless/planStage';
import type { WirelessViewStatus } from '@/domain/wireless/wirelessPlanCard';
import type { WirelessNavigation } from '../routes';
import './strings';

export type WirelessDetailsItem = {
  testID: string;
  label: string;
  value: string;
  iconName: IconName;
  canCopy?: boolean;
  isVisible?: () => boolean;
};

export function getDetailsItems(
  subscription: WirelessSubscription | undefined,
  status: WirelessViewStatus,
): WirelessDetailsItem[] {
  if (!subscription?.phone_number) return [];
  const { phone_number, activated_at, created_at, canceled_at, ended_at } = subscription;
  const testID = 'wireless-landing-screen-card-details';
  return [
    {
      testID: `${testID}-phone`,
      label: templateTs1('wirelessDetailsPhoneNumber'),
      value: formatPhoneNumberForDisplay(
        livePortingOf(subscription.porting)?.phoneNumber ?? phone_number,
      ),
      iconName: 'GenericPhone',
      canCopy: true,
    },
    {
      testID: `${testID}-provider`,
      label: templateTs1('wirelessDetailsNetworkProvider'),
      value: templateTs1('wirelessDetailsNetworkProviderValue'),
      iconName: 'GenericGlobe',
    },
    {
      testID: `${testID}-active`,
      label: templateTs1('wirelessDetailsActiveSince'),
      value: toDateFormatInLocalTimezone(activated_at ?? created_at, 'lt_month_sn_day_ln_year'),
      iconName: 'GenericCalendar',
      isVisible: () => status !== 'activateEsim' && !canceled_at && !ended_at,
    },
  ];
}

export type WirelessTimelineButton = {
  text: string;
  onPress: () => void;
  variant?: 'primary' | 'secondary';
  disabled?: boolean;
  analytics?: [string];
};

/** What the old carrier knows otherwise, and the customer can put right. */
const FIELDS_TO_CORRECT: Record<string, string | undefined> = {
  portingAccountNumberRequiredOrInvalid: templateTs1('wirelessTimelineUpdateAccountNumber'),
  portingAccountPinRequiredOrInvalid: templateTs1('wirelessTimelineUpdatePin'),
  portingAddressRequiredOrInvalid: templateTs1('wirelessTimelineUpdateAddress'),
  portingFirstNameRequiredOrInvalid: templateTs1('wirelessTimelineUpdateFirstName'),
  portingLastNameRequiredOrInvalid: templateTs1('wirelessTimelineUpdateLastName'),
};

interface TimelineWays {
  navigation: Pick<WirelessNavigation, 'navigate'>;
  wirelessId?: string;
  correctTransfer: () => void;
  askForNewNumber: () => void;
}

/** The next step towards a line that works. A transfer that was given up asks for none. */
export function getTimelineButtons(
  subscription: WirelessSubscription | undefined,
  status: WirelessViewStatus,
  { navigation, wirelessId, correctTransfer, askForNewNumber }: TimelineWays,
): WirelessTimelineButton[] {
  if (!subscription || status === 'canceled') return [];
  const porting = livePortingOf(subscription.porting);
  const code = porting?.declinedCode;
  const transfer = getTransferStage(porting);
  if (transfer === 'pendingInfoError') {
    return [{ text: templateTs1('wirelessTimelineUpdateInformation'), onPress: correctTransfer }];
  }
  const correction = code && FIELDS_TO_CORRECT[code];
  if (correction) return [{ text: correction, onPress: correctTransfer }];
  if (porting && (code || transfer === 'numberTransferError')) {
    const tryAgain = () =>
      navigation.navigate('NumberConfirmation', {
        wirelessId,
        currentPhoneNumber: porting.phoneNumber
          ? formatPhoneNumberForDisplay(porting.phoneNumber)
          : null,
        currentCarrier: porting.donorProvider || undefined,
        fromTryAgain: true,
      });
    return [
      {
        text: templateTs1('wirelessTimelineTryAgain'),
        onPress: tryAgain,
        // Until the other carrier is through with it, every try would be declined.
        disabled: !wirelessId || code === 'portingPendingOtherProvider',
      },
      {
        text: templateTs1('wirelessTimelineGetNewNumber'),
        onPress: askForNewNumber,
        variant: 'secondary',
      },
    ];
  }
  if (status === 'activateEsim') {
    return [
      {
        text: templateTs1('wirelessActivationGuidePrimaryButtonText'),
        onPress: () => navigation.navigate('ActivationGuide'),
      },
    ];
  }
  // Whoever left the sign-up before the transfer was asked for finds the way on here.
  if (status === 'awaitingTransferRequest') {
    return [
      {
        text: templateTs1('wirelessTimelineTransferNumberButton'),
        onPress: () =>
          navigation.navigate('GigsPrimer', { currentCarrier: porting?.donorProvider }),
      },
    ];
  }
  return [];
}
