/*
 * Registers the support sign-in texts; `lastFour` is filled in on lookup.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  supportSignInSubtitle: 'We’ll text you a code, and then you can chat with us.',
  supportSignInCodeSubtitle: 'We texted six digits to your number ending in ${lastFour}.',
});
