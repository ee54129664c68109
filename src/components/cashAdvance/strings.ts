/*
 * Registers the wording of the cash advance sheet in the shared string table when it is imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// The ${…} marks stand in plain quotes, so they stay in the text until `templateTs1` gets values
// under the same names.
addStrings({
  cashAdvanceProgramTitle: 'How cash advance works',
  cashAdvanceProgramGetText:
    'Choose how much you need. The money is in your checking account right away.',
  cashAdvanceProgramFeeText:
    'An advance costs ${percentage}% of its amount. If you get ${amount}, the fee is ${fee}.',
  cashAdvanceProgramUnknownFeeText:
    'An advance has a fee. You see it in dollars before you agree to anything.',
  cashAdvanceProgramRepayText:
    'Pay it back from any of your accounts, all at once or in parts. You can have one advance at a time.',
});
