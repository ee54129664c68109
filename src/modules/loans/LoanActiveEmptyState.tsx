import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** In place of the loans that are being paid back, once there are none. */
export const LoanActiveEmptyState = () => (
  <Box alignItems="center" gap="xs" paddingHorizontal="m" paddingVertical="xxl">
    <VANTUIcon
      name="GenericCheckCircle"
      product="Loans"
      size="_interstitialIcon"
      testID="AccountSupportIcon"
    />
    <Text
      variant="title-m-bold"
      textAlign="center"
      accessibilityRole="header"
      testID="pos-loan-empty-state-header"
    >
      {templateTs1('posLoanEmptyStateHeader')}
    </Text>
    <Text
      variant="body-m-regular"
      color="contentSecondary"
      textAlign="center"
      testID="pos-loan-empty-state-description"
    >
      {templateTs1('posLoanEmptyStateDescription')}
    </Text>
  </Box>
);
