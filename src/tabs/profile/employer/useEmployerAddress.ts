import type { FormAddress } from '@/core/forms/address/addressShapes';
import { useAppSelector } from '@/core/store/hooks';
import { selectInvestUser, useGetAccountUserQuery } from '@/domain/invest/investApi';

/** Where the customer works, as far as the brokerage knows. */
export function useEmployerAddress({ skip = false } = {}) {
  const { isLoading } = useGetAccountUserQuery(undefined, { skip });
  const known = useAppSelector(selectInvestUser)?.employer_address;
  const address: FormAddress | undefined = known && {
    addressLine1: known.address1 ?? '',
    addressLine2: known.address2 ?? '',
    city: known.city ?? '',
    state: known.state ?? '',
    postalCode: known.postal_code ?? '',
  };
  return { address, isLoading };
}
