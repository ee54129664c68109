/*
 * Registers the card stack's texts as a side effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloWalletAccordionExpandText: 'Show all cards',
  tamloWalletAccordionCollapseText: 'Show fewer',
  tamloWalletGetStartedAccessibilityLabel: 'Add your first card',
});
