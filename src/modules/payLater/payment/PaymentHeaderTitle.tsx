import { PaySheetTitle } from '@/components/paySheet/PaySheetTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describeDueDate } from './describeDueDate';
import { usePaySheet } from './PaySheetContext';
import './strings';

/** What is asked for, and by when the customer should pay. */
export const PaymentHeaderTitle = () => (
  <PaySheetTitle
    title={templateTs1('paymentSheetMakeAPaymentTitle')}
    due={describeDueDate(usePaySheet().loan)}
  />
);
