import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from '../routes';
import { MagicLinkButtons } from './MagicLinkButtons';
import { useResendMagicLink } from './useResendMagicLink';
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
