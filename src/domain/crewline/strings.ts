import { addStrings } from '@/core/strings/stringTable';

addStrings({
  fennixUnavailableHeader: 'No more early pay for now',
  fennixUnavailableText:
    'You can get more early once you’ve earned more, or after your next payday.',
  fennixMaximumText: 'You can get up to ${amount} now.',
  fennixMinimumText: 'Get at least ${amount}.',
  fennixNextPayday: 'your next payday',

  fennixCheckingText: 'This is taking longer than usual. We’re checking your account.',
  fennixDepositCreateAdvanceFailSubtitle:
    'No money moved, and nothing comes out of your next paycheck. Please try again in a moment.',
});
