import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';
import '@/core/products/productStrings';
import '../strings';

addStrings({
  creditBuilderTabSaved: 'Saved so far',
  creditBuilderTabSavedInAll: 'You saved',
  creditBuilderTabProgress: '${paid} of ${all} payments made',
  creditBuilderMonthPaid: '${month}: paid',
  creditBuilderMonthOpen: '${month}: not paid yet',
  creditBuilderTabDoneTitle: 'You made all your payments',
  creditBuilderTabDoneText: 'They’re part of your credit history now. Nice work!',

  creditBuilderFeedTitle: 'What’s new',
  autoPayIndicator: 'Autopay',
  upcomingPaymentWithDate: 'Payment ${date}',
  nextPaymentWithDate: 'Next payment ${date}',
  creditBuilderPaidMark: 'Nothing to pay now',

  creditBuilderOfferTitle: 'Build credit a month at a time',
  creditBuilderOfferAgainTitle: 'Want to keep building credit?',
  creditBuilderOfferText:
    'Save a little each month, and we’ll tell the credit bureaus that you pay on time.',
  creditBuilderOfferButton: 'Get started',

  creditBuilderOnItsWayBulletinTitle: 'Your ${amount} payment is on its way',
  creditBuilderOnItsWayBulletinText:
    'It takes up to 3 business days to arrive. There’s nothing else to do.',
  creditBuilderOverdueBulletinTitle: 'Your ${amount} payment is late',
  creditBuilderOverdueBulletinText: 'Pay it in the next ${days} days to keep your account open.',
  creditBuilderOverdueLastDayBulletinText: 'Pay it today to keep your account open.',
  creditBuilderAtRiskBulletinTitle: '${account} is running low',
  creditBuilderAtRiskBulletinText:
    'Your ${amount} payment is ${dueInDays}. Add money so it goes through.',
  creditBuilderCancelledBulletinTitle: 'Your credit builder is closed',
  creditBuilderCancelledBulletinText: 'See what that means for you.',
  creditBuilderCancelledBulletinButton: 'Learn more',
  creditBuilderPayoutFailedBulletinTitle: 'We couldn’t send your savings',
  creditBuilderPayoutFailedBulletinText: 'Choose another account, and we’ll try again.',
  creditBuilderPayoutFailedBulletinButton: 'Choose account',
  creditBuilderPayoutBulletinTitle: 'Your savings are on their way',
  creditBuilderPayoutBulletinText: 'It takes a few days. You can still choose where they go.',
  creditBuilderPayoutBulletinButton: 'Choose account',
  creditBuilderFeeBulletinTitle: 'You have a ${amount} fee to pay',
  creditBuilderFeeBulletinText: 'It’s for opening your account, and due once.',

  creditBuilderFirstPaymentSheetTitle: 'Want it done for you?',
  creditBuilderFirstPaymentSheetText:
    'Autopay makes your next payments on time. You can turn it off at any time.',
  creditBuilderFirstPaymentSheetButton: 'Set up autopay',
  creditBuilderFirstPaymentSheetLater: 'Maybe later',
});
