/*
 * Gives the first page of the pay sheet its header: a title with a note on the due date, and a
 * button that leads to the definitions of the amounts. The note comes from the shared sheet state,
 * so the title has to be rendered inside the PaySheetProvider.
 */
import { useNavigation } from '@react-navigation/native';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { type DueNote, PaySheetTitle } from '@/components/paySheet/PaySheetTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatCreditCardDueDate } from '../dueDate';
import { type PaySheetContextValue, usePaySheet } from './PaySheetContext';
import type { PaySheetNavigation } from './routes';
import './strings';

/** What is asked for, and by when the customer should pay. */
export const ChooseAmountHeaderTitle = () => (
  <PaySheetTitle
    title={templateTs1('creditCardPayChooseAmount')}
    variant="title-xs-regular-corvel"
    due={describeDueDate(usePaySheet())}
  />
);

type Due = Pick<PaySheetContextValue, 'balance' | 'dueDate' | 'isPastDue' | 'pastDueDays'>;

function describeDueDate(due: Due): DueNote | undefined {
  const { balance, dueDate, isPastDue, pastDueDays: days } = due;
  // A bill keeps its day when it's paid.
  if (balance !== undefined && balance <= 0) return undefined;
  // One day gives the singular text, 12 days the plural one with 12 filled in. Without a count of
  // days, or with 0, the due date below is used.
  if (isPastDue && days) {
    const key =
      days === 1 ? 'creditCardPayChooseAmountPastDueSingular' : 'creditCardPayChooseAmountPastDue';
    return { text: templateTs1(key, { days }), isPastDue };
  }
  // Without a date to show there is no note at all.
  const date = formatCreditCardDueDate(dueDate);
  return date
    ? { text: templateTs1('creditCardPayChooseAmountDueDate', { date }), isPastDue: false }
    : undefined;
}

export function ChooseAmountHeaderLeftAction() {
  const navigation = useNavigation<PaySheetNavigation>();
  return (
    <IconButton
      icon="GenericLocalInfo"
      iconColor="contentPrimary"
      accessibilityLabel={templateTs1('creditCardPayDefinitionsTitle')}
      onPress={() => navigation.navigate('PaymentDefinitions')}
      testID="pay-sheet-choose-amount-header-left-action"
    />
  );
}
