import { valibotResolver } from '@hookform/resolvers/valibot';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { addressSchema } from '../address/addressSchema';
import {
  type AddressFormSchema,
  type AnyAddress,
  convertToAddressFormSchema,
} from '../address/addressShapes';
import { DefaultStateDropdownData, findState, type StateItem } from './usStates';

type AddressFormOptions = {
  /** An address of any shape. The form starts again when it is given another one. */
  initialFormState?: AnyAddress;
  allowPOBoxes?: boolean;
  stateDropdownData?: StateItem[];
  /** Fills in the first state of the list until another one is chosen. */
  startsWithFirstState?: boolean;
};

/** The five fields of an address and the entry of the state list that belongs to them. */
export function useAddressForm({
  initialFormState,
  allowPOBoxes = false,
  stateDropdownData = DefaultStateDropdownData,
  startsWithFirstState = true,
}: AddressFormOptions = {}) {
  const { state, ...lines } = convertToAddressFormSchema(initialFormState ?? {});
  const firstState = startsWithFirstState ? stateDropdownData[0]?.value : undefined;
  // A host may build the same address anew with each render, which must not undo what was typed.
  const start = JSON.stringify({ ...lines, state: state.trim() || firstState || '' });
  const initialAddress = useMemo<AddressFormSchema>(() => JSON.parse(start), [start]);
  const resolver = useMemo(() => valibotResolver(addressSchema(allowPOBoxes)), [allowPOBoxes]);
  const form = useForm({
    mode: 'all',
    defaultValues: initialAddress,
    resolver,
  });
  // The library keeps the record and changes its state, which a memoised copy would miss.
  const { control, formState, reset, setValue, trigger } = form;

  const startedWith = useRef(initialAddress);
  useEffect(() => {
    if (startedWith.current === initialAddress) return;
    startedWith.current = initialAddress;
    reset(initialAddress);
  }, [reset, initialAddress]);

  /** Puts another address in the place of all that was entered, and marks what it lacks. */
  const replace = useCallback(
    (address: AnyAddress) => {
      reset(convertToAddressFormSchema(address), { keepDefaultValues: true });
      void trigger();
    },
    [reset, trigger],
  );

  return {
    ...form,
    formState,
    initialAddress,
    replace,
    stateDropdownData,
    selectedState: findState(stateDropdownData, useWatch({ control, name: 'state' })),
    setSelectedState: ({ value }: StateItem) =>
      setValue('state', value, { shouldDirty: true, shouldTouch: true, shouldValidate: true }),
  };
}

export type AddressFormMethods = ReturnType<typeof useAddressForm>;
