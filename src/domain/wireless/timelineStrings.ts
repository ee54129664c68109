import { addStrings } from '@/core/strings/stringTable';

addStrings({
  wirelessTimelinePurchasePlan: 'Plan bought',
  wirelessTimelineTransferNumber: 'Transfer ${phoneNumber}',
  wirelessTimelineActivateEsim: 'Activate your eSIM',
  wirelessTimelineWaitingForActivation: 'Waiting for activation',
  wirelessTimelineComplete: 'Done',
  wirelessTimelineInProgress: 'In progress',
  wirelessTimelineInformationRequired: 'Your old carrier needs more details from you',
  wirelessTimelineTransferDeclined:
    'Your old carrier declined the transfer. Your number still works there.',
  wirelessTimelineTransferExpired:
    'Your old carrier didn’t answer in time. Your number still works there.',
  wirelessTimelineDeclineAccountNumberRequiredOrInvalid:
    'The account number isn’t the one your old carrier has',
  wirelessTimelineDeclineAccountPinRequiredOrInvalid:
    'The transfer PIN isn’t the one your old carrier has',
  wirelessTimelineDeclineAddressRequiredOrInvalid: 'The address isn’t the one your old carrier has',
  wirelessTimelineDeclineFirstNameRequiredOrInvalid:
    'The first name isn’t the one your old carrier has',
  wirelessTimelineDeclineLastNameRequiredOrInvalid:
    'The last name isn’t the one your old carrier has',
  wirelessTimelineDeclinePortingDeclined:
    'Your old carrier declined the transfer. Your number still works there.',
  wirelessTimelineDeclinePhoneNumberNotFound: 'Your old carrier doesn’t know this number',
  wirelessTimelineDeclinePhoneNumberNotActive:
    'This number isn’t active with your old carrier. Only active numbers can be transferred.',
  wirelessTimelineDeclinePhoneNumberAdministrative:
    'Your old carrier keeps this number for its own use',
  wirelessTimelineDeclinePendingOtherProvider:
    'This number is already being transferred to another carrier',
  wirelessTimelineDeclinePhoneNumberPortProtected:
    'This number is locked against transfers. Ask your old carrier to unlock it, then try again.',
  wirelessTimelineDeclinePostalCodeRequiredOrInvalid:
    'The ZIP code isn’t the one your old carrier has',
  wirelessTimelineDeclineDuplicated: 'A transfer of this number was already requested',
  wirelessTimelineDeclineSameNewAndOldNetworkProvider:
    'This number is already on our network and can’t be transferred',
  wirelessTimelineDeclineUserInformationMismatch:
    'Your details aren’t the ones your old carrier has',
});
