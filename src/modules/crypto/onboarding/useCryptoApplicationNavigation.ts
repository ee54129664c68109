import { useLazyGetCryptoApplicationsQuery } from '@/domain/crypto/cryptoApplicationsApi';
import type { CryptoNavigation } from '../routes';

/** Opens the way to a crypto account, or what became of the customer's application for one. */
export function useCryptoApplicationNavigation({ navigation }: { navigation: CryptoNavigation }) {
  const [readApplications] = useLazyGetCryptoApplicationsQuery();
  return async () => {
    const { data } = await readApplications();
    switch (data?.applications[0]?.state) {
      case 'PENDING':
        return navigation.navigate('CryptoPendingApplicationScreen');
      case 'DECLINED':
        return navigation.navigate('CryptoDeclinedApplicationScreen');
      default:
        return navigation.navigate('CryptoOnboardingEntrance');
    }
  };
}
