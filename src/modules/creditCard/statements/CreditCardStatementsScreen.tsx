/*
 * Passes the statements query and the press handler from one hook to the shared page that displays
 * them.
 */
import { StatementsPage } from '@/components/statements/StatementsPage';
import { useCreditCardStatements } from './useCreditCardStatements';

/** The card's monthly statements. */
export function CreditCardStatementsScreen() {
  const { query, open } = useCreditCardStatements();
  return <StatementsPage query={query} onItemPress={open} testID="credit-card-statements" />;
}
