/*
 * Adds the credit builder's card, task and due-date texts to the string table on import;
 * `${date}`, `${amount}` and `${days}` are placeholders, since ordinary quotes don't interpolate.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderDefaultActivityCardHeader: 'You’re building credit',
  creditBuilderDefaultActivityCardSubheader: 'Every on-time payment counts.',
  cbNextPaymentDue: 'Next payment ${date}',
  creditBuilderAutopayAtRiskButton: 'Add money',
  creditBuilderSetAsideFundsTaskTitle: 'Set aside ${amount}',
  creditBuilderSetAsideFundsTaskSubTitle: 'For your credit builder',
  creditBuilderDueToday: 'today',
  creditBuilderDueTomorrow: 'tomorrow',
  creditBuilderDueInDays: 'in ${days} days',
});
