import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatCreditCardDueDate } from '../dueDate';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetRoutes } from './routes';
import './strings';

/** What is asked for, and by when the customer should pay. */
export function ChooseAmountHeaderTitle() {
  const { dueDate, isPastDue, pastDueDays } = usePaySheet();
  const date = formatCreditCardDueDate(dueDate);
  const days = isPastDue ? pastDueDays : undefined;
  return (
    <Box backgroundColor="backgroundPrimary" alignItems="center">
      <Text accessibilityRole="header" variant="title-xs-regular-corvel">
        {templateTs1('creditCardPayChooseAmount')}
      </Text>
      {days ? (
        <Text variant="title-xs-regular" color="red" textAlign="center">
          {templateTs1(
            days === 1
              ? 'creditCardPayChooseAmountPastDueSingular'
              : 'creditCardPayChooseAmountPastDue',
            { days },
          )}
        </Text>
      ) : date ? (
        <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
          {templateTs1('creditCardPayChooseAmountDueDate', { date })}
        </Text>
      ) : null}
    </Box>
  );
}

interface HeaderActionProps {
  navigation: Pick<NativeStackNavigationProp<PaySheetRoutes>, 'navigate'>;
}

export const ChooseAmountHeaderLeftAction = ({ navigation }: HeaderActionProps) => (
  <IconButton
    icon="GenericLocalInfo"
    iconColor="contentPrimary"
    accessibilityLabel={templateTs1('creditCardPayDefinitionsTitle')}
    onPress={() => navigation.navigate('PaymentDefinitions')}
    testID="pay-sheet-choose-amount-header-left-action"
  />
);
