/*
 * Picks at most one of two banners for the wallet page. Nothing shows while the campaigns load or
 * when there is a welcome bonus; after that, customers who may see points get the offers banner,
 * and the others get the every-purchase banner, except on web. Both banners are pressable cards
 * that receive their handler from EarningBanner, so what a press opens is decided in one place.
 */
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectWalletWelcomeBonus, useUserCampaigns } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { isWeb } from '@/platform/os';
import '../strings';

/**
 * Why to pay with the wallet: for points, or for customers without them because it's easy. A welcome
 * bonus says so itself.
 */
export function EarningBanner() {
  const canViewPoints = useCanUserViewPoints();
  // Only the loading state is taken from the query; the bonus itself is read through the selector
  // below.
  const { isLoading } = useUserCampaigns();
  const hasWelcomeBonus = useAppSelector(selectWalletWelcomeBonus) !== undefined;
  // Both routes are prepared on every render, whichever banner shows, because hooks can't be
  // called inside the branches below.
  const openOffers = useOpenRoute('Wallet', { screen: 'WalletOffersInfoInterstitial' });
  const openIntro = useOpenRoute('Wallet', {
    screen: 'WalletFTUXIntroInterstitial',
    params: { actionType: 'navigate_landing' },
  });
  // Waiting for the campaigns keeps a banner from appearing and then vanishing once a bonus turns
  // up.
  if (isLoading || hasWelcomeBonus) return null;
  if (canViewPoints) {
    return (
      <WalletOffersBanner
        header={templateTs1('walletOffersBannerTitle')}
        subheader={templateTs1('walletOffersBannerSubtitle')}
        onPress={openOffers}
      />
    );
  }
  // Registers are for phones.
  return isWeb() ? null : <EveryPurchaseBanner onPress={openIntro} />;
}

interface WalletOffersBannerProps {
  header: string;
  subheader: string;
  onPress?: () => void;
}

/**
 * Bundled with the app through require, unlike the bag picture, which is loaded from a URL.
 */
const REWARDS = require('../../../../assets/images/wallet/bonus.webp');

/**
 * When useIsEnlarged is true the picture is dropped, which leaves its 96 points of width to the
 * text. It's hidden from screen readers, as the title and subtitle carry the message.
 */
const WalletOffersBanner = ({ header, subheader, onPress }: WalletOffersBannerProps) => (
  <Card
    animation="scale"
    backgroundColor="productPoints2ExtraDark"
    borderWidth={1}
    borderColor="productPointsBorder"
    flexDirection="row"
    alignItems="center"
    paddingHorizontal="m"
    marginBottom="m"
    onPress={onPress}
    analytics={['WalletOffersBanner']}
    testID="wallet-offers-banner"
  >
    <Box flex={1} gap="tiny" paddingVertical="m">
      <Text variant="title-l-bold" color="productPointsPrimary" testID="wallet-offers-banner-title">
        {header}
      </Text>
      <Text variant="title-xs-medium" testID="wallet-offers-banner-subtitle">
        {subheader}
      </Text>
    </Box>
    {useIsEnlarged() ? null : (
      <ThemedImage source={REWARDS} resizeMode="contain" width={96} height={90} aria-hidden />
    )}
  </Card>
);

/**
 * Without as const, align would widen to string and lose the literal 'right'.
 */
const BAG = { width: 160, height: 110, align: 'right' } as const;

function EveryPurchaseBanner({ onPress }: { onPress?: () => void }) {
  const hasPicture = useBooleanFlag('user-can-view-rewards-info-carousel');
  // The flag chooses between a remote picture and a gradient. Either object is spread into the
  // same Card, and neither sets backgroundColor, so the plain blue is given in both cases.
  const background = hasPicture
    ? {
        imageBackground: {
          source: { uri: getStaticResourceUrl('grovane-bag') },
          resizeMode: 'contain' as const,
          position: BAG,
        },
      }
    : { gradient: 'grovaneBlue' as const, gradientAngle: 0 };
  // With the picture the text is held to 60% of the width, which keeps it clear of the bag on the
  // right; without it no width is set.
  return (
    <AnimatedBox>
      <Card
        {...background}
        animation="scale"
        backgroundColor="grovaneBlue"
        borderWidth={1}
        borderColor="grovaneMidBlue"
        padding="m"
        marginBottom="m"
        onPress={onPress}
        analytics={['EveryPurchaseBanner']}
        testID="every-purchase-banner"
      >
        <Box width={hasPicture ? '60%' : undefined} gap="tiny">
          <Text variant="title-l-bold" testID="every-purchase-banner-title">
            {templateTs1('everyPurchaseBannerTitle')}
          </Text>
          <Text
            variant="title-xs-regular"
            color="contentLink"
            testID="every-purchase-banner-subtitle"
          >
            {templateTs1('everyPurchaseBannerShowDetails')}
          </Text>
        </Box>
      </Card>
    </AnimatedBox>
  );
}
