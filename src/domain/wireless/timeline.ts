import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessPorting, WirelessSubscription } from './endpoints';
import { getTransferStage, livePortingOf } from './planStage';
import './timelineStrings';

const DECLINE_CODE_TEXTS: Record<string, string> = {
  portingAccountNumberRequiredOrInvalid: templateTs1(
    'wirelessTimelineDeclineAccountNumberRequiredOrInvalid',
  ),
  portingAccountPinRequiredOrInvalid: templateTs1(
    'wirelessTimelineDeclineAccountPinRequiredOrInvalid',
  ),
  portingAddressRequiredOrInvalid: templateTs1('wirelessTimelineDeclineAddressRequiredOrInvalid'),
  portingFirstNameRequiredOrInvalid: templateTs1(
    'wirelessTimelineDeclineFirstNameRequiredOrInvalid',
  ),
  portingLastNameRequiredOrInvalid: templateTs1('wirelessTimelineDeclineLastNameRequiredOrInvalid'),
  portingDeclined: templateTs1('wirelessTimelineDeclinePortingDeclined'),
  portingPhoneNumberNotFound: templateTs1('wirelessTimelineDeclinePhoneNumberNotFound'),
  portingPhoneNumberNotActive: templateTs1('wirelessTimelineDeclinePhoneNumberNotActive'),
  portingPhoneNumberAdministrative: templateTs1('wirelessTimelineDeclinePhoneNumberAdministrative'),
  portingPendingOtherProvider: templateTs1('wirelessTimelineDeclinePendingOtherProvider'),
  portingPhoneNumberPortProtected: templateTs1('wirelessTimelineDeclinePhoneNumberPortProtected'),
  portingPostalCodeRequiredOrInvalid: templateTs1(
    'wirelessTimelineDeclinePostalCodeRequiredOrInvalid',
  ),
  portingDuplicated: templateTs1('wirelessTimelineDeclineDuplicated'),
  portingSameNewAndOldNetworkProvider: templateTs1(
    'wirelessTimelineDeclineSameNewAndOldNetworkProvider',
  ),
  portingUserInformationMismatch: templateTs1('wirelessTimelineDeclineUserInformationMismatch'),
};

const COLOR = 'productWirelessPrimary';

/** Steps that lead nowhere by themselves. */
const PLAIN = { chevron: false, disabled: false, hasDisabledStyle: false } as const;

/** How far the customer has come with a new plan. */
export function getWirelessTimelineItems(subscription?: WirelessSubscription) {
  if (!subscription) return [];
  const { status } = subscription;
  const porting = livePortingOf(subscription.porting);
  const transfer = getTransferStage(porting);
  const hasIssue =
    Boolean(porting?.declinedCode) ||
    transfer === 'pendingInfoError' ||
    transfer === 'numberTransferError';
  return [
    {
      testID: 'wireless-timeline-purchase-plan',
      header: templateTs1('wirelessTimelinePurchasePlan'),
      subheader: templateTs1('wirelessTimelineComplete'),
      icon: 'GenericCheck',
      iconColor: COLOR,
    },
    ...(porting?.phoneNumber
      ? [
          {
            ...PLAIN,
            testID: 'wireless-timeline-transfer-number',
            header: templateTs1('wirelessTimelineTransferNumber', {
              phoneNumber: formatPhoneNumberForDisplay(porting.phoneNumber),
            }),
            subheader: getTransferSubheader(subscription),
            ...getTimelineIcon(status === 'active' && !hasIssue, hasIssue),
          },
        ]
      : []),
    {
      ...PLAIN,
      testID: 'wireless-timeline-activate-esim',
      header: templateTs1('wirelessTimelineActivateEsim'),
      subheader: ['initiated', 'active'].includes(status)
        ? templateTs1('wirelessTimelineWaitingForActivation')
        : '',
      noIconFillColor: 'backgroundTertiary',
    },
  ] as const;
}

function getTimelineIcon(isDone: boolean, hasIssue: boolean) {
  if (hasIssue) return { icon: 'GenericWarningTriangle', iconColor: COLOR } as const;
  if (isDone) return { icon: 'GenericCheck', iconColor: COLOR } as const;
  return { noIconFillColor: 'backgroundTertiary' } as const;
}

/** A transfer that has failed never reads as done, whatever else the line can do. */
function getTransferSubheader({ status, porting }: WirelessSubscription): string {
  const transfer = getTransferStage(porting);
  const hasFailed = transfer === 'numberTransferError';
  if (status === 'initiated') return templateTs1('wirelessTimelineInProgress');
  if (status === 'active' && !hasFailed && !porting?.declinedCode) {
    return templateTs1('wirelessTimelineComplete');
  }
  if (status === 'active' || (status === 'pending' && hasFailed)) return explainFailure(porting);
  if (status !== 'pending') return '';
  if (transfer === 'pendingInfoError') return templateTs1('wirelessTimelineInformationRequired');
  return transfer === 'transferInProgress' ? templateTs1('wirelessTimelineInProgress') : '';
}

const explainFailure = (porting?: WirelessPorting | null): string =>
  (porting?.declinedCode && DECLINE_CODE_TEXTS[porting.declinedCode]) ||
  porting?.declinedMessage ||
  templateTs1(
    porting?.status === 'expired'
      ? 'wirelessTimelineTransferExpired'
      : 'wirelessTimelineTransferDeclined',
  );
