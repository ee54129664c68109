import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { formatCountDown } from '@/components/codeEntry/formatCountDown';
import { useTimeLeft } from '@/core/hooks/useTimeLeft';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { useAuthenticationCommandStartMagicLinkStepUpMutation } from '@/domain/authUser/authUserCommands';
import { isWeb } from '@/platform/os';
import type { SignInRoutes } from '../routes';
import { openEmailInbox } from './openEmailInbox';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'StartMagicLinkStepUp'>;

/** Waits for the customer to open the link that confirms their sign-in. */
export function StartMagicLinkStepUpScreen({ route }: Props) {
  const { email, codeSentAt, intent } = route.params;
  const { sendMagicLink, codeResentAt } = useResendMagicLink();
  const message =
    intent === 'support' ? 'startMagicLinkStepUpForSupportMessage' : 'startMagicLinkStepUpMessage';
  return (
    <LowContentInterstitialTemplate
      title={templateTs1(`${message}Title`)}
      subtitle={templateTs1(`${message}Body`, { email })}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      onContinue={null}
      customFooter={
        <MagicLinkButtons
          codeSentAt={Math.max(codeSentAt, codeResentAt)}
          onResendPress={() => void sendMagicLink()}
          dispatch={useAppDispatch()}
        />
      }
      testID="start-magic-link"
    />
  );
}

interface MagicLinkButtonsProps {
  /** Milliseconds since the epoch. */
  codeSentAt: number;
  onResendPress: () => void;
  dispatch: AppDispatch;
}

/** The ways to the link: the e-mail app, and a minute after the last one a new link. */
function MagicLinkButtons({ codeSentAt, onResendPress, dispatch }: MagicLinkButtonsProps) {
  const timeLeft = useTimeLeft(new Date(codeSentAt + ONE_MIN_IN_MS), Date.now);
  const canResend = timeLeft === 0;
  return (
    <>
      {isWeb() ? null : (
        <Button
          analytics={['MagicLinkOpenEmailButton']}
          onPress={() => void openEmailInbox({ dispatch })()}
          testID="magic-link-open-email"
        >
          {templateTs1('openEmailAppButton')}
        </Button>
      )}
      <Spacer vertical="s" />
      <Button
        variant="tertiary"
        disabled={!canResend}
        analytics={['MagicLinkResendLinkButton']}
        onPress={onResendPress}
        testID="magic-link-resend"
      >
        {canResend
          ? templateTs1('missingMagicLinkModalButtonResend')
          : templateTs1('missingMagicLinkModalButtonResendDisabled', {
              timer: formatCountDown(timeLeft),
            })}
      </Button>
    </>
  );
}

function useResendMagicLink() {
  const [codeResentAt, setCodeResentAt] = useState(0);
  const [startStepUp] = useAuthenticationCommandStartMagicLinkStepUpMutation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  const sendMagicLink = async () => {
    const { error } = await startStepUp({ command_name: 'START_MAGIC_LINK_STEP_UP' });
    if (error) {
      dispatch(showErrorModal());
      return;
    }
    setCodeResentAt(Date.now());
    toast.show({ header: templateTs1('magicLinkResentToast') });
  };
  return { sendMagicLink, codeResentAt };
}
