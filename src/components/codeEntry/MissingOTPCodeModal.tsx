import { useEffect, useState } from 'react';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS, THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
import { formatCountDown } from './formatCountDown';
import './strings';

interface Props {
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
export function MissingOTPCodeModal(props: Props) {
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
