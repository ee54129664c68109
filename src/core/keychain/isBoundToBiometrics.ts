import { isDev } from '@/core/settings/environment';
import { isIOS } from '@/platform/os/isIOS';

/** The iOS simulator of a development build can't open what is bound to enrolled biometrics. */
export const isBoundToBiometrics = () => !(isDev() && isIOS());
