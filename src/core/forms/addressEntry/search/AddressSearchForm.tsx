import { useAddressSearch } from '@/core/forms/places/useAddressSearch';
import { AddressSearchField } from './AddressSearchField';
import type { AddressSearchFormProps } from './addressSearchFormProps';
import { useTypedAddress } from './useTypedAddress';

/** Finds an address while its first line is typed. */
export function AddressSearchForm(props: AddressSearchFormProps) {
  const typed = useTypedAddress(props);
  return <AddressSearchField {...props} typed={typed} found={useAddressSearch(typed.search)} />;
}
