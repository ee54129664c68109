/*
 * Works out from the time of the last code whether another may be asked for, and lays out the
 * dialog's buttons to suit. The same label and lock go into whichever slot holds the resend
 * button. The caller owns visibility and the sending time: PhoneCodePage passes the later of the
 * first sending and the last resend, so a resend starts the wait anew.
 */
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useTimeLeft } from '@/core/hooks/useTimeLeft';
import { templateTs1 } from '@/core/strings/templateTs1';
import { THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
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
  const {
    codeSentAt,
    isOnboarding = false,
    isVisible,
    onClosePress,
    onResendPress,
    onPrimaryPress,
  } = props;
  // With 12,300 ms left the label shows 0:13, as formatCountDown rounds up; at zero the button
  // unlocks.
  const timeLeft = useTimeLeft(new Date(codeSentAt + THIRTY_SEC_IN_MS), Date.now);
  const isLocked = timeLeft > 0;
  const resendLabel = isLocked
    ? templateTs1('missingOTPCodeModalButtonResendDisabled', {
        timer: formatCountDown(timeLeft),
      })
    : templateTs1('missingOTPCodeModalButtonResend');

  // Label, disabled flag and handler have to move between slots together, or the lock would land
  // on another button.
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
        onPrimaryPress,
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
