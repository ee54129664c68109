import { PasscodeChoicePage } from '@/modules/signIn/setPasscode/PasscodeChoicePage';
import { useChangePasscode } from './useChangePasscode';

/** Nobody is locked out by a new passcode. */
const UNLOCKED = { isVisible: false, onClosePress: () => {} };

export const ChangePasscodeScreen = () => (
  <PasscodeChoicePage choice={useChangePasscode()} lockedAccountModal={UNLOCKED} />
);
