import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describeDueDate } from './describeDueDate';
import { usePaySheet } from './PaySheetContext';
import './strings';

/** What is asked for, and by when the customer should pay. */
export function PaymentHeaderTitle() {
  const due = describeDueDate(usePaySheet().loan);
  return (
    <Box alignItems="center">
      <Text accessibilityRole="header" variant="title-s-bold">
        {templateTs1('paymentSheetMakeAPaymentTitle')}
      </Text>
      {due ? (
        <Text
          variant="title-xs-regular"
          color={due.isPastDue ? 'red' : 'contentTertiary'}
          textAlign="center"
        >
          {due.text}
        </Text>
      ) : null}
    </Box>
  );
}
