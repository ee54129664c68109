/*
 * Requests the crypto portfolio and returns it as an L1 status; nothing is requested if the caller
 * skips it or there is no crypto account.
 */
import { useGetCryptoPortfolioQuery } from '@/domain/crypto/cryptoApi';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';

export function useCryptoL1Queries({ skip = false }: L1Options = {}): L1Status {
  const cryptoId = useCryptoAccountId();
  return combineL1Queries([
    useGetCryptoPortfolioQuery(
      { crypto_id: cryptoId ?? '' },
      { ...L1_QUERY, skip: skip || !cryptoId },
    ),
  ]);
}
