import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Layout } from 'vantu-ui/templates/Layout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankLinkingRoutes } from './routes';
import { usePlaidScreen } from './usePlaidScreen';
import './strings';

interface PlaidScreenProps {
  route: { params: BankLinkingRoutes['Plaid'] };
}

/** Waits behind the screens of the firm that links banks. */
export function PlaidScreen({ route }: PlaidScreenProps) {
  usePlaidScreen(route.params);
  return (
    <Layout testID="plaid-screen">
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={templateTs1('plaidScreenLoading')}
      >
        <LoaderDots size={32} />
      </Box>
    </Layout>
  );
}
