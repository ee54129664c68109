import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { AppStoreBadge } from 'vantu-ui/molecules/badges';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { BaseOS, useGetBaseOs } from '@/core/device/useGetBaseOs';
import { useLoader } from '@/core/loader/useLoader';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import '../strings';

/** The end of joining in a browser: the wallet is used in the app. */
export function OnboardingTamloWebApplicationApprovedScreen() {
  const baseOs = useGetBaseOs();
  const headerHeight = useHeaderHeight();
  const { data: profile, isLoading } = useGetProfileUser();
  useLoader({ isLoading, variant: 'opaque' });
  useDisableBackNavigation();
  if (isLoading) return null;
  const firstName = profile?.first_name;
  return (
    <ModularInterstitial
      product="Wallet"
      headerHeight={headerHeight}
      Icon={<LargeIcon name="GenericCheckCircle" />}
      Header={
        <Headline
          size="small"
          title={
            firstName
              ? templateTs1('tamloWebOnboardingApplicationApprovedTitle', { firstName })
              : templateTs1('tamloWebOnboardingApplicationApprovedTitleWithoutName')
          }
          subtitle={templateTs1('tamloWebOnboardingApplicationApprovedSubtitle')}
          testID="wallet-web-approved-headline"
        />
      }
      Body={
        <Box marginTop="l">
          <AppStoreBadge
            showIos={baseOs !== BaseOS.ANDROID}
            showAndroid={baseOs !== BaseOS.IOS}
            appleStoreLink={config.VANTU_APPLE_APP_STORE_URL}
            googleStoreLink={config.VANTU_GOOGLE_PLAY_STORE_URL}
            testID="wallet-web-approved"
          />
        </Box>
      }
      testID="wallet-web-approved-screen"
    />
  );
}
