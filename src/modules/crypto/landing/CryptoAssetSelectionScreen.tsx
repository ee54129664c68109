/*
 * Lets the customer pick a coin below an animated header and then starts the application. The pick
 * is first stored as a pending order through the order manager, and only then does the application
 * open, so the choice outlasts leaving this screen. The header is independent of this and keeps
 * its own loading state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useAssetUrl } from '@/components/useAssetUrl';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import { useCryptoApplicationNavigation } from '../onboarding/useCryptoApplicationNavigation';
import type { CryptoNavigation } from '../routes';
import { CryptoGraphTiles } from './CryptoGraphTiles';
import './strings';

/** Where a promotion begins: the coin that is picked is the one the customer comes back to. */
export function CryptoAssetSelectionScreen({ navigation }: { navigation: CryptoNavigation }) {
  const { createPendingOrder } = useCryptoOrderManager();
  const openApplication = useCryptoApplicationNavigation({ navigation });
  return (
    <ScrollLayout testID="crypto-asset-selection-screen">
      <CryptoAssetSelectionHeader />
      <Spacer vertical="xxl" />
      <CryptoGraphTiles
        onPress={(symbol) => {
          // Comes before the application opens, so that the coin is already on record when the
          // customer moves on. The flag marks the order as coming from the promotion.
          createPendingOrder({ isPromoFlow: true, symbol });
          // The promise is deliberately left alone, as nothing here depends on when it settles.
          void openApplication();
        }}
      />
    </ScrollLayout>
  );
}

/**
 * Used by the outer box and the animation's box alike; the inner one clips the animation, which
 * would otherwise cover the rounded corners.
 */
const RADIUS = 24;

function CryptoAssetSelectionHeader() {
  // Without an address no animation is mounted, so nothing reports that it has loaded and the
  // skeleton stays.
  const url = useAssetUrl('crypto-ftux-promo');
  // Starts as true because the skeleton covers both waits, first for the address and then for the
  // animation. It is drawn after the animation and fills the same box, so it lies on top until
  // loading ends. The box is 200 high throughout, which keeps the title from moving.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <Box
      backgroundColor="backgroundPrimary"
      borderTopLeftRadius={RADIUS}
      borderTopRightRadius={RADIUS}
      testID="crypto-asset-selection-header"
    >
      <Box
        height={200}
        marginBottom="m"
        overflow="hidden"
        borderTopLeftRadius={RADIUS}
        borderTopRightRadius={RADIUS}
      >
        {url ? (
          <VectorAnimationView
            source={{ uri: url }}
            autoPlay
            loop
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            onAnimationLoaded={() => setIsLoading(false)}
          />
        ) : null}
        {isLoading ? (
          <Skeleton
            style={StyleSheet.absoluteFill}
            testID="crypto-asset-selection-lottie-skeleton"
          />
        ) : null}
      </Box>
      <Text
        variant="title-xl-bold-corvel"
        color="contentPrimary"
        textAlign="center"
        accessibilityRole="header"
        marginBottom="xs"
      >
        {templateTs1('cryptoAssetSelectionHeaderTitle')}
      </Text>
      <Text variant="title-m-regular" color="contentSecondary" textAlign="center">
        {templateTs1('cryptoAssetSelectionHeaderSubtitle')}
      </Text>
    </Box>
  );
}
