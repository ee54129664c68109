/*
 * Registers the texts of the tax id step, with separate ones for wrong digits and for digits that
 * couldn't be checked.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  verifyTaxIdTitle: 'Let’s make sure it’s you',
  verifyTaxIdSubtitle: 'Enter the last four digits of your Social Security number or ITIN.',
  verifyTaxIdLabel: 'Last four digits',
  verifyTaxIdButton: 'Continue',
  verifyTaxIdErrorText: 'Those digits don’t match your account.',
  verifyTaxIdNotCheckedText: 'We couldn’t check your digits. Try again.',
});
