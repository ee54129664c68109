/*
 * Runs the address search through a given place library and shows it in the same field as the
 * other source, with `typed.search` driving the lookup.
 */
import { useAddressSearchViaBootstrap } from '@/core/forms/places/useAddressSearchViaBootstrap';
import { baseLogger } from '@/core/logger/baseLogger';
import type { PlaceLibrary } from '@/platform/placeLibrary/PlaceLibrary';
import { AddressSearchField } from './AddressSearchField';
import type { AddressSearchFormProps } from './addressSearchFormProps';
import { useTypedAddress } from './useTypedAddress';

interface Props extends AddressSearchFormProps {
  library: PlaceLibrary;
}

const logger = baseLogger.extend('AddressSearchFormViaBootstrap');

export function AddressSearchFormViaBootstrap({ library, ...props }: Props) {
  const typed = useTypedAddress(props);
  const found = useAddressSearchViaBootstrap(library, typed.search);
  // The logger stands before the spread, so one given in the props replaces it.
  return <AddressSearchField logger={logger} {...props} typed={typed} found={found} />;
}
