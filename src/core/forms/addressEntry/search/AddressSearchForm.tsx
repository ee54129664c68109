/*
 * Chooses the source of the address search: `placeLibrary` where there is one, else
 * `useAddressSearch`. The choice is between two components because each calls different hooks, and
 * hooks can't be called conditionally.
 */
import { placeLibrary } from '@/core/forms/places/placeLibrary';
import { useAddressSearch } from '@/core/forms/places/useAddressSearch';
import { AddressSearchField } from './AddressSearchField';
import { AddressSearchFormViaBootstrap } from './AddressSearchFormViaBootstrap';
import type { AddressSearchFormProps } from './addressSearchFormProps';
import { useTypedAddress } from './useTypedAddress';

/** Finds an address while its first line is typed. */
export const AddressSearchForm = (props: AddressSearchFormProps) =>
  placeLibrary ? (
    <AddressSearchFormViaBootstrap library={placeLibrary} {...props} />
  ) : (
    <AddressSearchFormViaService {...props} />
  );

/**
 * `typed.search` links the two hooks: what was typed decides what is looked up.
 */
function AddressSearchFormViaService(props: AddressSearchFormProps) {
  const typed = useTypedAddress(props);
  return <AddressSearchField {...props} typed={typed} found={useAddressSearch(typed.search)} />;
}
