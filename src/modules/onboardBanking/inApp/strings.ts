import { addStrings } from '@/core/strings/stringTable';

addStrings({
  inAppOnboardBankingOpeningTitle: 'Opening your account',
  inAppOnboardBankingOpeningSubtitle: 'You’re approved. This can take a moment.',
  inAppOnboardBankingNotOpenYetHeader: 'You’re approved',
  inAppOnboardBankingNotOpenYetSubheader:
    'Opening your account is taking longer than usual. You’ll find it on your home page in a few minutes.',
});
