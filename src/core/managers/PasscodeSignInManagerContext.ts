import { createContext } from 'react';
import type { PasscodeSignInInfo } from './readPasscodeSignInInfo';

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
