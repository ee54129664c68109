import { addStrings } from '@/core/strings/stringTable';

addStrings({
  activationChecklistTitle: 'Get started with Tamlo',
  activationChecklistSubtitle: 'Take these steps to get the most out of your account.',
  activationChecklistSubtitleWithBonus:
    'Finish every step in time and we’ll add ${bonus} to your account.',
  activationChecklistDone: 'Done',
  activationChecklistNone: 'There are no steps to take.',
  activationChecklistFailed: 'We couldn’t load your steps.',
  activationChecklistRetry: 'Try again',
  activationChecklistCardArrivalETA: 'Should arrive by ${eta}',
  activationChecklistCardArrivalArrived: 'Your card should have arrived by now',
  activationChecklistMakePurchaseSubheader: 'Pay with your Tamlo card, in a store or online',
  activationChecklistProgress: '${completed} of ${tasks} steps done',
  activationChecklistDaysLeft: '${days}d ${hours}h ${minutes}m left',
  activationChecklistHoursLeft: '${hours}h ${minutes}m ${seconds}s left',
  activationChecklistOptOutAction: 'Leave the checklist',
  activationChecklistOptOutHeader: 'Leave the checklist?',
  activationChecklistOptOutBody: 'It won’t come back. You can still do everything in the app.',
  activationChecklistOptOutBodyWithBonus:
    'It won’t come back, and you give up the ${bonus} bonus. You can still do everything in the app.',
  activationChecklistOptOutConfirm: 'Leave the checklist',
  activationChecklistOptOutCancel: 'Keep going',
  activationChecklistTermsFooter1_V4: 'Offer ends ${expirationDate}. See the',
  activationChecklistTermsFooter2_V4: 'terms',
});
