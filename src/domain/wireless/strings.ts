import { addStrings } from '@/core/strings/stringTable';

addStrings({
  wirelessPlanCardFooterPaymentDue: 'Payment due',
  wirelessPlanCardFooterDayAgo: 'day ago',
  wirelessPlanCardFooterDaysAgo: 'days ago',
  wirelessPlanCardFooterToday: 'today',
});
