import { addStrings } from '@/core/strings/stringTable';

addStrings({
  wirelessPlanCardFooterPaymentDue: 'Payment due',
  wirelessPlanCardFooterDaysAgo: 'days ago',
  wirelessPlanCardFooterToday: 'today',
});
