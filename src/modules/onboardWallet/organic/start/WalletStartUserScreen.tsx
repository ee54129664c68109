import { Alert } from '@/core/dialogs/Alert';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CheckoutAlert } from '../../checkout/CheckoutAlert';
import { useStartUser } from './useStartUser';
import '@/components/onboarding/strings';
import '../strings';

/** Where those begin whose phone number is proven. They only wait here, unless something fails. */
export function WalletStartUserScreen() {
  const { hasFailed, isFromPartner, retry } = useStartUser();
  useLoader({ isLoading: !hasFailed, variant: 'opaque' });
  if (isFromPartner) return <CheckoutAlert isVisible={hasFailed} />;
  return (
    <Alert
      isVisible={hasFailed}
      headerText={templateTs1('walletStartFailedHeader')}
      subheaderText={templateTs1('walletStartFailedSubheader')}
      buttonText={templateTs1('onboardingTryAgain')}
      onPress={() => void retry()}
      product="Wallet"
    />
  );
}
