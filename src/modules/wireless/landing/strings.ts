import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  wirelessLandingLoadFailed: 'We couldn’t load your phone plan',

  wirelessTimelineGetConnected: 'Get connected',
  wirelessTimelineTransferNumberButton: 'Transfer my number',
  wirelessTimelineUpdateInformation: 'Update details',
  wirelessTimelineUpdateAccountNumber: 'Update account number',
  wirelessTimelineUpdatePin: 'Update transfer PIN',
  wirelessTimelineUpdateAddress: 'Update address',
  wirelessTimelineUpdateFirstName: 'Update first name',
  wirelessTimelineUpdateLastName: 'Update last name',
  wirelessTimelineTryAgain: 'Try again',
  wirelessTimelineGetNewNumber: 'Get new number',
  wirelessActivationGuidePrimaryButtonText: 'Activate eSIM',

  wirelessDetailsPhoneNumber: 'Phone number',
  wirelessDetailsNetworkProvider: 'Network',
  wirelessDetailsNetworkProviderValue: 'Tamlo 5G',
  wirelessDetailsActiveSince: 'Active since',
  wirelessDetailsCopied: 'Phone number copied',
  wirelessDetailsCopyHint: '${label}, ${value}. Copy',

  wirelessManagePayments: 'Payments',
  wirelessManageBenefits: 'What’s in your plan',
  wirelessManagePortOut: 'Take your number elsewhere',

  wirelessHelpCenter: 'Help Center',
  wirelessHelpCenterSubheader: 'Answers about your line, your eSIM and your number',
  wirelessCancelPlanDisclaimer: 'Don’t need the plan anymore?',
  wirelessCancelPlanLink: 'Cancel plan',

  wirelessNewNumberTitle: 'Get a new number?',
  wirelessNewNumberText:
    'We stop transferring ${phoneNumber}. It stays with your old carrier, and your plan starts with a new number. You won’t pay again.',
  wirelessNewNumberConfirm: 'Get new number',
  wirelessNewNumberKeep: 'Keep my number',
  wirelessNewNumberErrorHeader: 'You don’t have a new number yet',
  wirelessNewNumberErrorBody:
    'Your number is still with your old carrier, and you weren’t charged. Please try again in a moment.',
  wirelessNewNumberSlowHeader: 'Your new number is on its way',
  wirelessNewNumberSlowBody:
    'It’s taking longer than usual. You’ll find it here in a few minutes, and you won’t be charged again.',
  wirelessThing: 'your phone plan',
});
