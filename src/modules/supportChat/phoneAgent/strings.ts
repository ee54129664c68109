/*
 * Adds the texts of the support-call question and its result screens to the shared string table,
 * as an effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// The two subtitles that have a matching `SubtitleLink` end in 'here’s' without a full stop, since
// `ResultPage` appends the link and the dot. `${phoneNumber}` is a placeholder that the result
// screens fill in by that name.
addStrings({
  customerSupportScreenTitle: 'Support call',
  customerSupportIVRVerificationConfirmationTitle: 'Did you call us yourself just now?',
  customerSupportIVRVerificationVerifiedTitle: 'Thanks for confirming',
  customerSupportIVRVerificationVerifiedSubtitle: 'You can go back to your call.',
  customerSupportIVRVerificationNotVerifiedTitle: 'Thanks for telling us',
  customerSupportIVRVerificationNotVerifiedSubtitle:
    'Whoever is calling won’t hear anything about your account. Here’s',
  customerSupportIVRVerificationNotVerifiedSubtitleLink: 'how to keep it safe',
  customerSupportIVRVerificationTimeoutTitle: 'This question has expired',
  customerSupportIVRVerificationTimeoutSubtitle:
    'If you still need help, call us at ${phoneNumber}. If it wasn’t you who called, here’s',
  customerSupportIVRVerificationTimeoutSubtitleLink: 'how to keep your account safe',
  customerSupportIVRVerificationAlreadyRespondedTitle: 'You’ve already answered',
  customerSupportIVRVerificationAlreadyRespondedSubtitle:
    'There’s nothing more to do here. If your answer was a mistake, call us at ${phoneNumber}.',
});
