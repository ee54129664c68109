import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { RecoveryEmailOTP, RecoveryPhoneOTP } from '../../recovery/RecoveryContactCodes';
import { RecoveryEditPhone } from '../../recovery/RecoveryEditPhone';
import type { RecoveryFlow } from '../../recovery/RecoveryFlow';
import { RecoveryInitialOTP } from '../../recovery/RecoveryInitialOTP';
import { RecoveryInterstitial } from '../../recovery/RecoveryInterstitial';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { logger } from '../logger';

const FLOW: RecoveryFlow = {
  name: 'InAppOnboardBanking',
  testID: 'in-app-onboard-banking',
  logger,
};

type Props<Page extends string> = NativeStackScreenProps<
  InAppOnboardBankingRoutes,
  Extract<keyof InAppOnboardBankingRoutes, `InAppOnboardBankingRecovery${Page}`>
>;

export const InAppOnboardBankingRecoveryInterstitialScreen = ({ route }: Props<'Interstitial'>) => (
  <RecoveryInterstitial flow={FLOW} {...route.params} />
);
export const InAppOnboardBankingRecoveryInitialOTPScreen = ({ route }: Props<'InitialOTP'>) => (
  <RecoveryInitialOTP flow={FLOW} {...route.params} />
);
export const InAppOnboardBankingRecoveryEmailOTPScreen = ({ route }: Props<'EmailOTP'>) => (
  <RecoveryEmailOTP flow={FLOW} {...route.params} />
);
export const InAppOnboardBankingRecoveryEditPhoneScreen = () => <RecoveryEditPhone flow={FLOW} />;
export const InAppOnboardBankingRecoveryPhoneOTPScreen = ({ route }: Props<'PhoneOTP'>) => (
  <RecoveryPhoneOTP flow={FLOW} {...route.params} />
);
