import { differenceInDays } from 'date-fns/differenceInDays';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function getOverduePaymentText(date: Date): string {
  const days = differenceInDays(new Date(), date);
  const when =
    days > 0
      ? `${days} ${templateTs1('wirelessPlanCardFooterDaysAgo')}`
      : templateTs1('wirelessPlanCardFooterToday');
  return `${templateTs1('wirelessPlanCardFooterPaymentDue')} ${when}`;
}
