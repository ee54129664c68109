import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import type { SignInRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'InvalidMagicLink'>;

export function InvalidMagicLinkScreen({ route, navigation }: Props) {
  const { title, body } = route.params ?? {};
  return (
    <LowContentInterstitialTemplate
      title={title || templateTs1('invalidMagicLinkMessageTitle')}
      subtitle={body || templateTs1('invalidMagicLinkMessageBody')}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      primaryButtonLabel={templateTs1('invalidMagicLinkCloseButton')}
      onContinue={() => {
        if (isWeb()) navigation.popTo('StartPhonePasswordless', { phoneNumber: '' });
        else navigation.popTo('Welcome');
      }}
      testID="invalid-magic-link"
    />
  );
}
