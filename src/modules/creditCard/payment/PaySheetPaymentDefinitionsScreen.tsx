/*
 * Lists the amounts an account can have, each with its name and a description, in the order of
 * ACCOUNT_AMOUNTS.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ACCOUNT_AMOUNTS, AMOUNT_NAMES } from './amounts';
import { usePaySheet } from './PaySheetContext';
import './strings';

/** Says what each of the amounts is, and what paying it means. */
export function PaySheetPaymentDefinitionsScreen() {
  // The past due balance is explained only to a customer who has one. The key of a description is
  // the key of the name with "Description" added, so a new amount needs both texts.
  const { isPastDue } = usePaySheet();
  return (
    <ActionSheetScrollLayout testID="pay-sheet-payment-definitions-layout">
      <Box paddingVertical="m" gap="m">
        {ACCOUNT_AMOUNTS.filter((key) => key !== 'pastDueBalance' || isPastDue).map((key) => (
          <Box key={key} testID={`pay-sheet-payment-definitions-${key}`}>
            <Text variant="title-s-bold">{templateTs1(AMOUNT_NAMES[key])}</Text>
            <Text variant="title-xs-regular">{templateTs1(`${AMOUNT_NAMES[key]}Description`)}</Text>
          </Box>
        ))}
      </Box>
    </ActionSheetScrollLayout>
  );
}
