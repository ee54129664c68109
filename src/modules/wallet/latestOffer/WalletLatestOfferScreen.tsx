import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { PointsPromoTile } from '@/components/points/PointsPromoTile';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { TamloOnboardingL2LogoTitle } from '@/core/header/productTitles';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLoadFailedText } from '@/core/layout/useLoadFailedText';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitTamloDeal, useLatestOffer } from './useLatestOffer';
import './strings';

/** The latest offer of the wallet, for shoppers whom a partner's page sends to see it. */
export function WalletLatestOfferScreen() {
  const { bonus, isError, isLoading, retry } = useLatestOffer();
  useOfferHeader();
  useLoader({ isLoading, variant: 'opaque' });
  if (isLoading) return null;
  if (isError) return <OfferFailed onRetry={retry} />;
  if (!bonus) {
    return (
      <Confirmation
        icon="GenericRewardsBadge"
        product="Wallet"
        title={templateTs1('latestOfferNoneTitle')}
        subtitle={templateTs1('latestOfferNoneText')}
        testID="latest-offer-none"
      />
    );
  }
  return (
    <ScrollLayout footer={<Terms />} testID="latest-offer-screen">
      <PageTitle title={templateTs1('latestOfferTitle')} />
      <Box alignItems="center" marginTop="m">
        <PointsPromoTile
          eyebrow={bonus.header}
          title={bonus.title}
          subtitle={bonus.subtitle}
          logoUrl={bonus.logo_url}
          expirationDate={bonus.end_time_utc}
          testID="latest-offer-bonus"
        />
      </Box>
    </ScrollLayout>
  );
}

const OfferFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <Confirmation
    icon="GenericWarningCircle"
    product="Wallet"
    title={templateTs1('latestOfferFailedTitle')}
    subtitle={useLoadFailedText()}
    footer={
      <Button
        color={getProductButtonColor('Wallet')}
        onPress={() => void onRetry()}
        analytics={['WalletLatestOfferRetryButton']}
        testID="latest-offer-retry"
      >
        {templateTs1('latestOfferRetry')}
      </Button>
    }
    testID="latest-offer-failed"
  />
);

const Terms = () => (
  <Text variant="body-s-regular" color="contentTertiary" textAlign="center">
    {templateTs1('tamloLatestDealDisclaimer')}
    {templateTs1('space')}
    <InlineLink
      accessibilityRole="link"
      product="Wallet"
      onPress={() => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS)}
      testID="latest-offer-terms"
    >
      {templateTs1('tamloDealDisclaimerTermsApply')}
    </InlineLink>
  </Text>
);

/** There is one way out, which the partner's page hears of. */
function useOfferHeader() {
  const navigation = useNavigation();
  const exit = useLatestRef(useExitTamloDeal());
  useLayoutEffect(() => {
    navigation.setOptions(
      screenOptions({
        headerTitle: TamloOnboardingL2LogoTitle,
        headerBackVisible: false,
        headerRight: createNavigationCloseButton({
          onPress: () => exit.current(),
          analytics: ['WalletLatestOfferCloseButton'],
        }),
      }),
    );
  }, [navigation, exit]);
}
