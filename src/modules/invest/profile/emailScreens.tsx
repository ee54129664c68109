import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ChangeDeniedPage } from '@/components/newEmail/ChangeDeniedPage';
import { EditEmailCommon } from '@/components/newEmail/EditEmailCommon';
import { NewEmailCodePage } from '@/components/newEmail/NewEmailCodePage';
import { breakableAddress } from '@/core/format/text';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/newEmail/strings';
import type { InvestNavigation, InvestRoutes } from '../routes';

interface Props<Name extends keyof InvestRoutes> {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, Name>;
}

const logger = baseLogger.extend('User Edit');

/** Changes the customer's address, which takes the passcode first. */
export function InvestEmailUpdateScreen({ navigation, route }: Props<'InvestEmailUpdate'>) {
  const { showStepUpModal } = useAuthStepUp();
  const askForPasscode = useEffectEvent(() =>
    showStepUpModal({ product: 'Invest', onComplete: () => {}, onExit: navigation.goBack }),
  );
  useEffect(() => askForPasscode(), []);
  return (
    <EditEmailCommon
      analytics="InvestProfileEditEmailButton"
      product="Invest"
      errorMessage={
        route.params?.isTaken ? templateTs1('enrollmentConstraintViolationErrorText') : undefined
      }
      onSubmit={(email) => {
        navigation.setParams({ isTaken: undefined });
        navigation.navigate('VerifyOTPCode', {
          otpSentTo: email,
          verificationType: 'EMAIL',
          context: 'investEdit',
          product: 'Invest',
        });
      }}
    />
  );
}

export function InvestVerifyOTPScreen({ navigation, route }: Props<'VerifyOTPCode'>) {
  const { otpSentTo: email, product = 'Invest' } = route.params;
  const toast = useToast();
  return (
    <NewEmailCodePage
      email={email}
      product={product}
      title={templateTs1('passwordlessCodeTitle', { verificationField: breakableAddress(email) })}
      onVerified={() => {
        // Over the page that asked for the address.
        navigation.pop(2);
        toast.show({ header: templateTs1('emailUpdated'), product });
      }}
      onTaken={() => navigation.popTo('InvestEmailUpdate', { isTaken: true })}
      onFailure={(error) => logger.error('Error changing the e-mail address', { error })}
      onDenied={() => navigation.replace('InvestProfileChangeDenied')}
      testID="invest-verify-otp-code-form"
    />
  );
}

/** Leads back to where the customer's details are looked at. */
export const InvestProfileChangeDeniedScreen = ({
  navigation,
}: Props<'InvestProfileChangeDenied'>) => (
  <ChangeDeniedPage
    product="Invest"
    onClose={() => {
      const isApplying = navigation.getState().routes.some(({ name }) => name === 'VerifyPII');
      navigation.popTo(isApplying ? 'VerifyPII' : 'Settings');
    }}
    analytics={['InvestProfileChangeDeniedCloseButton']}
    testID="invest-profile-change-denied"
    buttonTestID="invest-profile-change-denied-button"
  />
);
