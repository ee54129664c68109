import { PasscodeChoicePage } from './PasscodeChoicePage';
import { useSetPasscode } from './useSetPasscode';

export const SetPasscodeScreen = () => <PasscodeChoicePage {...useSetPasscode()} />;
