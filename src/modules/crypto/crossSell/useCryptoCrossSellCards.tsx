/*
 * Turns the benefits listed in the shared constants into icon cards for the introduction, in the
 * order given.
 */
import type { AnimatedInterstitialCardData } from 'vantu-ui/templates/interstitials/AnimatedInterstitialCard';
import { WelcomeCardIcon } from '@/components/WelcomeCardIcon';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import '@/domain/crypto/sharedConstants';

/**
 * The cards take these in turn by index, so the order here is the order on screen.
 */
const CHARMS = [
  require('../../../../assets/images/cryptoCrossSell/charm1.webp'),
  require('../../../../assets/images/cryptoCrossSell/charm2.webp'),
  require('../../../../assets/images/cryptoCrossSell/charm3.webp'),
];

/** What speaks for crypto, each with a picture; there are fewer pictures than there may be reasons. */
export function useCryptoCrossSellCards(): AnimatedInterstitialCardData[] {
  const promo = useGetConstantsQuery().data?.crypto?.crypto_xsell_promo_interstitial;
  // Without benefits there are no cards. With five, the remainders 0, 1, 2, 0, 1 pick the
  // pictures, while the test ids count from 1 to 5.
  return (promo?.benefits ?? []).map(({ title, details }, index) => ({
    type: 'icon',
    title,
    description: details,
    icon: <WelcomeCardIcon source={CHARMS[index % CHARMS.length]} />,
    testID: `crypto-cross-sell-card-${index + 1}`,
  }));
}
