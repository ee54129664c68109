import { ConnectingPage } from '@/components/ConnectingPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankLinkingRoutes } from './routes';
import { usePlaidScreen } from './usePlaidScreen';
import './strings';

interface PlaidScreenProps {
  route: { params: BankLinkingRoutes['Plaid'] };
}

/** Links a bank for moving money. */
export function PlaidScreen({ route }: PlaidScreenProps) {
  usePlaidScreen(route.params);
  return <ConnectingPage label={templateTs1('plaidScreenLoading')} testID="plaid-screen" />;
}
