/*
 * Reads the passcode record when the status turns to passcodeRequired and shares it through the
 * context. Without a record it signs out instead. Leaving that status drops the record again, so
 * it isn't kept in this state while the app is open.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { forgetReturningCustomer } from './forgetReturningCustomer';
import { PasscodeSignInManagerContext } from './PasscodeSignInManagerContext';
import { type PasscodeSignInInfo, readPasscodeSignInInfo } from './readPasscodeSignInInfo';
import { selectSignInStatus } from './signInStatusSlice';
import { signOut } from './signOut';

/** Finds out whom the passcode lets back in; whoever has no passcode here starts at the welcome screen. */
export function PasscodeSignInManagerProvider({ children }: PropsWithChildren) {
  const isPasscodeRequired = useAppSelector(selectSignInStatus) === 'passcodeRequired';
  const [info, setInfo] = useState<PasscodeSignInInfo>();

  useEffect(() => {
    if (!isPasscodeRequired) return;
    // Belongs to this run of the effect: an answer that comes after the cleanup neither fills in
    // the info nor signs anyone out.
    let isAsked = true;
    void readPasscodeSignInInfo().then((found) => {
      if (!isAsked) return;
      if (found) setInfo(found);
      else void signOut();
    });
    return () => {
      isAsked = false;
      setInfo(undefined);
    };
  }, [isPasscodeRequired]);

  const manager = {
    isLoading: isPasscodeRequired && !info,
    combinedPasscodeSignInInfo: info,
    clearPasscodeSignInSession: forgetReturningCustomer,
  };
  return <PasscodeSignInManagerContext value={manager}>{children}</PasscodeSignInManagerContext>;
}
