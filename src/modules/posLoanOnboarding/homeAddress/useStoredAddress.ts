/*
 * Reads and writes one of two addresses in the application's slice, chosen by `isPrevious`, and
 * turns what it reads into the form's shape.
 */
import { convertApplicationAddressToFormAddress } from '@/core/forms/address/renameFields';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type PosLoanAddress,
  selectPosLoanHomeAddressV2,
  selectPosLoanPreviousAddressV2,
  updatePosLoanHomeAddress,
  updatePosLoanPreviousAddress,
} from '../posLoanOnboardingSlice';

/**
 * Selector and action stay paired, so an address is written back to where it was read.
 */
const HOME = { select: selectPosLoanHomeAddressV2, update: updatePosLoanHomeAddress };
const PREVIOUS = { select: selectPosLoanPreviousAddressV2, update: updatePosLoanPreviousAddress };

/** The application's home address, or the one before it, and how to store another. */
export function useStoredAddress({ isPrevious }: { isPrevious: boolean }) {
  const dispatch = useAppDispatch();
  const { select, update } = isPrevious ? PREVIOUS : HOME;
  const stored = useAppSelector(select);
  // The verified address wins; the original one serves only when that is null or undefined.
  const known = stored?.verifiedAddress ?? stored?.originalAddress;
  return {
    address: known && convertApplicationAddressToFormAddress(known),
    store: (address: PosLoanAddress) => void dispatch(update(address)),
  };
}
