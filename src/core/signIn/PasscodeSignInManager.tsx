import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { signOut } from './leaveSession';
import { type PasscodeSignInInfo, readPasscodeSignInInfo } from './readPasscodeSignInInfo';
import { selectSignInStatus } from './signInStatusSlice';

export type PasscodeSignInManager = {
  isLoading: boolean;
  /** Whom the passcode lets back in; absent while nobody is asked for it. */
  combinedPasscodeSignInInfo?: PasscodeSignInInfo;
  /** Forgets the returning customer and goes to the welcome screen. */
  clearPasscodeSignInSession: () => Promise<void>;
};

export const PasscodeSignInManagerContext = createContext<PasscodeSignInManager | undefined>(
  undefined,
);

/** Finds out whom the passcode lets back in; whoever has no passcode here starts at the welcome screen. */
export function PasscodeSignInManagerProvider({ children }: PropsWithChildren) {
  const isPasscodeRequired = useAppSelector(selectSignInStatus) === 'passcodeRequired';
  const [info, setInfo] = useState<PasscodeSignInInfo>();

  useEffect(() => {
    if (!isPasscodeRequired) return;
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
    clearPasscodeSignInSession: signOut,
  };
  return <PasscodeSignInManagerContext value={manager}>{children}</PasscodeSignInManagerContext>;
}

export function usePasscodeSignInManager() {
  const manager = useContext(PasscodeSignInManagerContext);
  if (!manager) {
    throw new Error(
      'usePasscodeSignInManager cannot be accessed outside of PasscodeSignInManagerProvider scope',
    );
  }
  return manager;
}
