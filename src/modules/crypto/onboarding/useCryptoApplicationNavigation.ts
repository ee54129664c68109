import { useLazyGetCryptoApplicationsQuery } from '@/domain/crypto/cryptoApplicationsApi';
import type { CryptoNavigation } from '../routes';
import { firstPage } from './nextPage';

/** Opens the way to a crypto account, or what became of the customer's application for one. */
export function useCryptoApplicationNavigation({ navigation }: { navigation: CryptoNavigation }) {
  const [readApplications] = useLazyGetCryptoApplicationsQuery();
  return async () => {
    const { data } = await readApplications();
    navigation.navigate(firstPage(data));
  };
}
