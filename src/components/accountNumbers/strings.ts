/*
 * Registers, on import, the texts about account numbers. The ${text} in clickToCopy stands in
 * plain quotes, so it stays as written until templateTs1 gets a value for it.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // The pages about them, which several products open.
  navigationProfileAccountNumbersTitle: 'Account numbers',
  directDepositTitle: 'Direct deposit',
  directDepositFormTitle: 'Direct deposit form',

  copy: 'Copy',
  clickToCopy: '${text}, tap to copy',
  routingNumberHeader: 'Routing number',
  routingNumberToast: 'Routing number copied',
  accountNumberHeader: 'Account number',
  accountNumberToast: 'Account number copied',
  accountNumbersLoadFailedTitle: 'We couldn’t load your account numbers',
});
