import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderDefaultActivityCardHeader: 'You’re building credit',
  creditBuilderDefaultActivityCardSubheader: 'Each payment on time counts.',
  cbNextPaymentDue: 'Next payment ${date}',
  creditBuilderDueToday: 'today',
  creditBuilderDueTomorrow: 'tomorrow',
  creditBuilderDueInDays: 'in ${days} days',
});
