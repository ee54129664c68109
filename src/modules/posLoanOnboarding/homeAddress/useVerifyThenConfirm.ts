/*
 * Runs a check and keeps the form's state around it. `verify` ends in one of three ways: the
 * confirmation opens, the refusal shows, or a general error is dispatched.
 */
import { useState } from 'react';
import { showNetworkAwareError } from '@/core/device/showNetworkAwareError';
import type { AddressFormSchema } from '@/core/forms/address/types';
import { AddressVerificationError } from '@/core/forms/addressVerification/errors';
import { useModal } from '@/core/hooks/useModal';
import { useAppDispatch } from '@/core/store/hooks';

/** Checks an address and then asks the customer; the form stays busy until that is answered. */
export function useVerifyThenConfirm(onVerify: (address: AddressFormSchema) => Promise<void>) {
  const dispatch = useAppDispatch();
  const { isVisible, open, close } = useModal();
  const [isLoading, setIsLoading] = useState(false);
  const [isRefused, setIsRefused] = useState(false);

  const verify = async (address: AddressFormSchema) => {
    setIsLoading(true);
    setIsRefused(false);
    try {
      await onVerify(address);
      // Loading is left on here on purpose: after a success, only the confirmation's `close` turns
      // it off.
      open();
    } catch (error) {
      setIsLoading(false);
      // A refused address is shown through `refusal`, without the general error that other
      // failures get.
      if (error instanceof AddressVerificationError) return setIsRefused(true);
      await dispatch(showNetworkAwareError());
    }
  };

  return {
    verify,
    isLoading,
    refusal: { isShown: isRefused, setIsShown: setIsRefused },
    confirmation: {
      isVisible,
      // Callers must close through this wrapper, or the form stays busy.
      close: () => {
        setIsLoading(false);
        close();
      },
    },
  };
}
