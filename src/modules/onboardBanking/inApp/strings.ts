import { addStrings } from '@/core/strings/stringTable';

addStrings({
  inAppOnboardBankingOpeningTitle: 'Opening your account',
  inAppOnboardBankingOpeningSubtitle: 'You’re approved. This can take a moment.',
});
