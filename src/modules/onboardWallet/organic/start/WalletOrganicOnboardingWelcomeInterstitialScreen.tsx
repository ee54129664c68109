import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletOnboardingRoutes } from '../../routes';
import '../strings';

const BENEFITS = [
  { id: 'easy', icon: 'GenericFennix' },
  { id: 'secure', icon: 'BillsInsurance' },
  { id: 'rewards', icon: 'ProductVantuCashAltVtwo' },
] as const;

/** What speaks for the wallet, in the words of the back end. */
export function WalletOrganicOnboardingWelcomeInterstitialScreen() {
  const { navigate } = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const { data, isLoading } = useGetConstantsQuery();
  const texts = data?.wallet?.tamlo_wallet_front_door_interstitial_benefits;
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <FrontDoorSimpleInterstitial
      product="Wallet"
      topImageSource={require('../../../../../assets/images/wallet/bonus.webp')}
      topImageHeight={180}
      title={texts?.title ?? templateTs1('walletWelcomeTitle')}
      bulletPlatterItems={
        texts &&
        BENEFITS.map(({ id, icon }) => ({
          id,
          icon: { name: icon, color: 'productWalletPrimary' },
          title: texts[id]?.title,
          subtitle: texts[id]?.subtitle,
          testID: `wallet-welcome-${id}`,
        }))
      }
      primaryButtonText={templateTs1('walletWelcomeButton')}
      primaryButtonAnalytics={['WalletOnboardingInterstitialNextButton']}
      onPrimaryButtonPress={() => navigate('WalletOrganicOnboardingFirstLastNameScreen')}
      testID="wallet-welcome"
    />
  );
}
