import type { ComponentProps } from 'react';
import { AddressSearchInput } from '@/core/forms/addressEntry/forms/AddressSearchInput';
import { posLoanOnboardingLogger } from '../posLoanOnboardingLogger';

type Props = Omit<
  ComponentProps<typeof AddressSearchInput>,
  'allowsEnterAddressManually' | 'logger'
>;

/** The first line of a home address. The other fields stand below it, so no link leads to them. */
export const PosLoanOnboardingAddressSearchForm = (props: Props) => (
  <AddressSearchInput
    {...props}
    allowsEnterAddressManually={false}
    logger={posLoanOnboardingLogger}
  />
);
