/*
 * Registers the texts of the help page when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// Each topic has two keys made from its name, one for the label and one ending in Text for the
// line below, so a new topic needs both.
addStrings({
  payLaterHelpTitle: 'How can we help?',
  payLaterHelpAbout: 'With your loan for “${name}”',
  payLaterHelpREPORT_A_RETURN: 'Report a return',
  payLaterHelpREPORT_A_RETURNText: 'You took it back, or want to',
  payLaterHelpREPORT_A_PROBLEM: 'Report a problem',
  payLaterHelpREPORT_A_PROBLEMText: 'Something’s wrong with the purchase',
  payLaterHelpCHAT_WITH_SUPPORT: 'Something else',
  payLaterHelpCHAT_WITH_SUPPORTText: 'Ask us anything about your loan',
  payLaterHelpNotForLoan: 'Not available for this loan',
});
