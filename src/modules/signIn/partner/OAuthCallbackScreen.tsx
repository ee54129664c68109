import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from '../routes';
import { useOAuthCallback } from './useOAuthCallback';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'OAuthCallback'>;

/** Where a partner's page sends customers who want an account. */
export function OAuthCallbackScreen({ route, navigation }: Props) {
  const { hasFailed } = useOAuthCallback(route.params);
  useLoader({ isLoading: !hasFailed, variant: 'opaque' });
  if (!hasFailed) return null;
  return (
    <LowContentInterstitialTemplate
      title={templateTs1('oauthCallbackFailedTitle')}
      subtitle={templateTs1('oauthCallbackFailedSubtitle')}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      primaryButtonLabel={templateTs1('oauthCallbackFailedButton')}
      onContinue={() => navigation.popTo('Welcome')}
      testID="oauth-callback-failed"
    />
  );
}
