import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { useResendCode } from '@/components/codeEntry/useResendCode';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { formatPhoneNumberForApi, formatPhoneNumberForDisplay } from '@/core/format/phone';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS, THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
import type { SignInRoutes } from '../routes';
import { CodeForm } from './CodeForm';
import { formatCountDown } from './formatCountDown';
import { selectLoginPhoneNumber } from './loginSelectors';
import { useCodeForm } from './useCodeForm';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'CompletePhonePasswordless'>;

export function CompletePhonePasswordlessScreen({ route, navigation }: Props) {
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  const form = useCodeForm({
    realm: AUTH0_SMS_REALM,
    username: formatPhoneNumberForApi(phoneNumber),
    isNewCustomer: route.params.isNewCustomer,
  });
  const resend = useResendCode({ phoneNumber, dispatch: useAppDispatch() });
  const closeModal = () => resend.setIsMissingOTPCodeModalVisible(false);

  return (
    <SignInPage
      title={templateTs1('completePasswordlessTitle')}
      subtitle={templateTs1('completePasswordlessSubtitle', {
        contact: formatPhoneNumberForDisplay(phoneNumber),
      })}
    >
      <CodeForm form={form} onResendPress={() => resend.setIsMissingOTPCodeModalVisible(true)} />
      <MissingOTPCodeModal
        codeSentAt={Math.max(route.params.codeSentAt, resend.codeResentAt)}
        isVisible={resend.isMissingOTPCodeModalVisible}
        onClosePress={closeModal}
        onPrimaryPress={() => {
          closeModal();
          navigation.navigate('StartEmailPasswordless');
        }}
        onResendPress={() => {
          form.clear();
          resend.handleResendPress();
        }}
      />
    </SignInPage>
  );
}

interface MissingOTPCodeModalProps {
  /** Milliseconds since the epoch. */
  codeSentAt: number;
  /** There the phone number is what's being proven, so there's no other way. */
  isOnboarding?: boolean;
  isVisible: boolean;
  onClosePress: () => void;
  onPrimaryPress?: () => void;
  onResendPress: () => void;
}

/** For a code that hasn't come: a new one can be had half a minute after the last. */
function MissingOTPCodeModal(props: MissingOTPCodeModalProps) {
  const { codeSentAt, isOnboarding = false, isVisible, onClosePress, onResendPress } = props;
  const secondsLeft = useSecondsLeft(codeSentAt + THIRTY_SEC_IN_MS, isVisible);
  const isLocked = secondsLeft > 0;
  const resendLabel = isLocked
    ? templateTs1('missingOTPCodeModalButtonResendDisabled', {
        timer: formatCountDown(secondsLeft),
      })
    : templateTs1('missingOTPCodeModalButtonResend');

  const buttons = isOnboarding
    ? {
        primaryButton: resendLabel,
        primaryButtonDisabled: isLocked,
        onPrimaryPress: onResendPress,
        secondaryButton: templateTs1('close'),
        onSecondaryPress: onClosePress,
      }
    : {
        primaryButton: templateTs1('missingOTPCodeModalButtonEmail'),
        onPrimaryPress: props.onPrimaryPress,
        secondaryButton: resendLabel,
        secondaryButtonDisabled: isLocked,
        onSecondaryPress: onResendPress,
        tertiaryButton: templateTs1('close'),
        onTertiaryPress: onClosePress,
      };

  return (
    <SpeedBumpModal
      {...buttons}
      isVisible={isVisible}
      header={templateTs1('missingOTPCodeModalHeader')}
      subheader={templateTs1('missingOTPCodeModalSubheader')}
      testID="missing-otp-code"
    />
  );
}

/** Whole seconds until a moment, counted down while `isCounting`; 0 once it has passed. */
function useSecondsLeft(until: number, isCounting: boolean): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isCounting) return;
    const look = () => setNow(Date.now());
    look();
    const timer = setInterval(look, ONE_SEC_IN_MS);
    return () => clearInterval(timer);
  }, [isCounting]);
  return Math.max(0, Math.floor((until - now) / ONE_SEC_IN_MS));
}
