import { type ApplicationPages, ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { TamloWalletEcomLogo } from '@/core/header/productTitles';
import type { WalletEcomRoutes } from './routes';
import { useLeaveCheckout } from './useLeaveCheckout';
import { WalletEcomAddCard } from './WalletEcomAddCard';
import { WalletEcomScreen } from './WalletEcomScreen';

const pages: ApplicationPages<WalletEcomRoutes> = {
  WalletEcomScreen: { component: WalletEcomScreen, header: 'offer' },
  WalletEcomAddCard: { component: WalletEcomAddCard, header: 'offer' },
};

/** The wallet inside a partner's checkout, drawn as joining it was. */
export function WalletEcomStack() {
  const { leave } = useLeaveCheckout();
  return (
    <ApplicationStack
      pages={pages}
      title={<TamloWalletEcomLogo />}
      backgroundColor="backgroundPrimary"
      leave={leave}
      ask={leave}
      closeEvent={() => 'WalletEcomCloseButton'}
    />
  );
}
