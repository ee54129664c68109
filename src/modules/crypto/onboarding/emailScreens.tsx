import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EditEmailCommon } from '@/components/newEmail/EditEmailCommon';
import { NewEmailCodePage } from '@/components/newEmail/NewEmailCodePage';
import { breakableAddress } from '@/core/format/text';
import { baseLogger } from '@/core/logger/baseLogger';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import { pageAfterEntrance } from './nextPage';
import './strings';

interface Props<Name extends keyof CryptoRoutes> {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, Name>;
}

const logger = baseLogger.extend('Crypto Email OTP');

/** An account for coins takes an address that is proven to be the customer's. */
export function CryptoEmailOTPScreen({ navigation, route }: Props<'CryptoEmailOTP'>) {
  const { email } = route.params;
  const resetNavigation = useResetNavigation();
  return (
    <NewEmailCodePage
      email={email}
      product="Crypto"
      backgroundColor="backgroundSecondary"
      title={templateTs1('cryptoOnboardingOTPEmailTitle', { email: breakableAddress(email) })}
      onVerified={() =>
        // The code is spent, so that nobody comes back to it.
        resetNavigation({
          keepHistoryUpTo: 'CryptoOnboardingEntrance',
          newRoutes: [pageAfterEntrance('EMAIL_VERIFIED')],
        })
      }
      onTaken={() => navigation.navigate('CryptoUpdateEmail', { email })}
      onFailure={(error) => logger.error('Error submitting crypto email OTP', { error })}
      footer={
        <Button
          variant="tertiary"
          color="productCrypto"
          onPress={() => navigation.navigate('CryptoUpdateEmail')}
          analytics={['CryptoEmailOTPNoAccessButton']}
          testID="recovery-email-no-access-button"
        >
          {templateTs1('recoveryEmailNoAccessButton')}
        </Button>
      }
      testID="crypto-email-otp-screen"
    />
  );
}

/** Takes another address. One that comes with the route belongs to another account. */
export function CryptoEmailUpdateScreen({ navigation, route }: Props<'CryptoUpdateEmail'>) {
  const { email } = route.params ?? {};
  const { showStepUpModal } = useAuthStepUp();
  const askForPasscode = useEffectEvent(() =>
    showStepUpModal({
      product: 'Crypto',
      onComplete: () => {},
      onExit: navigation.goBack,
    }),
  );
  useEffect(() => askForPasscode(), []);
  return (
    <EditEmailCommon
      analytics="CryptoProfileEditEmailButton"
      product="Crypto"
      backgroundColor="backgroundSecondary"
      email={email ?? ''}
      errorMessage={email && templateTs1('cryptoEmailAlreadyInUse')}
      onSubmit={(newEmail) => navigation.push('CryptoEmailOTP', { email: newEmail })}
    />
  );
}
