import { ConnectingPage } from './ConnectingPage';
import type { BankLinkingRoutes } from './routes';
import { usePlaidScreen } from './usePlaidScreen';

interface PlaidScreenProps {
  route: { params: BankLinkingRoutes['Plaid'] };
}

/** Links a bank for moving money. */
export function PlaidScreen({ route }: PlaidScreenProps) {
  usePlaidScreen(route.params);
  return <ConnectingPage testID="plaid-screen" />;
}
