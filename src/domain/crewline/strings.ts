import { addStrings } from '@/core/strings/stringTable';

addStrings({
  fennixUnavailableHeader: 'No more of your pay to get early',
  fennixUnavailableText:
    'You can get more early once you’ve earned more, or after your next payday.',
  fennixMaximumText: 'You can get up to ${amount} now.',
  fennixMinimumText: 'Get at least ${amount}.',
  fennixNextPayday: 'your next payday',

  fennixCheckingText: 'This takes longer than usual. We’re looking in your account.',
  fennixNotPaidHeader: 'You didn’t get this advance',
  fennixDepositCreateAdvanceFailSubtitle:
    'No money moved, and nothing comes out of your next paycheck. Please try again in a moment.',
  fennixOfflineText: 'You’re offline, so we didn’t ask for it. Connect and try again.',
  fennixUnknownHeader: 'We can’t see your advance yet',
  fennixNotSeenText:
    'The connection dropped, and it may still come. Look in your account in 5 minutes. If it isn’t there, ask again.',
  fennixUnknownText:
    'The connection dropped. Look for it in your account before you ask for another one.',
  fennixAlreadyPaidHeader: 'Your earlier advance came through',
  fennixAlreadyPaidText:
    'It’s in your account, so we didn’t send another. If you want one more, confirm again.',
  fennixUnderWayHeader: 'An advance is already on its way',
  fennixUnderWayText: 'We didn’t ask for a second one. Look in your account in a moment.',
});
