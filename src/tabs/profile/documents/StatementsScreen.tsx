/*
 * Builds the statements menu for two products, banking and invest, and sends a press to the screen
 * of the chosen one. Whether a product appears is decided by a hook, whose answer goes into each
 * item as isVisible. Both items are passed on regardless, since the menu does the filtering and
 * shows the empty text if neither remains.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import { DocumentMenu } from './DocumentMenu';
import { useUserCanSeeStatements } from './useUserCanSeeStatements';
import './strings';

export function StatementsScreen() {
  const { navigate } = useProfileNavigation();
  const { canSeeProduct } = useUserCanSeeStatements();
  return (
    <DocumentMenu
      items={[
        {
          key: 'banking-statements',
          header: templateTs1('banking'),
          icon: 'ProductVantuCashAltVtwo',
          iconColor: 'productCashPrimary',
          onPress: () => navigate('StatementsBanking'),
          analytics: ['StatementsBanking'],
          isVisible: canSeeProduct.banking,
        },
        {
          key: 'invest-statements',
          header: templateTs1('invest'),
          icon: 'ProductInvest',
          iconColor: 'productInvestPrimary',
          onPress: () => navigate('StatementsInvest'),
          analytics: ['StatementsInvest'],
          isVisible: canSeeProduct.invest,
        },
      ]}
      emptyText={templateTs1('statementsNoStatementAvailableText')}
      testID="statements"
    />
  );
}
