/*
 * Lays out the crypto introduction: title, animation, cards with reasons and two buttons. The
 * header component supplies the picture and the room above it, and the cards come from a hook that
 * reads shared constants. Starting leads to the choice of a coin, while declining records the
 * answer and leaves the screen.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { AnimatedInterstitial } from 'vantu-ui/templates/interstitials/AnimatedInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoWelcomePromoNotInterested } from '@/domain/crypto/cryptoAvailability';
import type { CryptoNavigation } from '../routes';
import { CryptoCrossSellHeader, useRoomAboveHeader } from './CryptoCrossSellHeader';
import { useCryptoCrossSellCards } from './useCryptoCrossSellCards';
import './strings';

/**
 * Prefix for the ids of the title and both buttons, so a change here renames them together.
 */
const TEST_ID = 'crypto-cross-sell-interstitial';

/** Introduces crypto to those who don't have it, and asks no second time those who don't want it. */
export function CryptoCrossSellInterstitialScreen({
  navigation,
}: {
  navigation: CryptoNavigation;
}) {
  const { markAsNotInterested } = useCryptoWelcomePromoNotInterested();
  // Only this button records a refusal; leaving the screen some other way doesn't pass through
  // here.
  const decline = () => {
    // Not awaited, so the customer goes back at once and doesn't wait for the answer to be stored.
    void markAsNotInterested();
    navigation.goBack();
  };
  // Two hooks are called inside this JSX, for the header's room and for the cards. They must run
  // on every render, so no early return or condition may be put before them.
  return (
    <AnimatedInterstitial
      product="Crypto"
      header={
        <Box>
          <Box style={{ minHeight: useRoomAboveHeader() }}>
            <Headline
              title={templateTs1('cryptoCrossSellTitle')}
              subtitle={templateTs1('cryptoCrossSellSubtitle')}
              size="large"
              testID={`${TEST_ID}-title`}
            />
          </Box>
          <CryptoCrossSellHeader />
        </Box>
      }
      headline={{ title: templateTs1('cryptoCrossSellHeadline') }}
      cards={useCryptoCrossSellCards()}
      footer={
        <Box gap="s">
          <Button
            color="productCrypto"
            onPress={() => navigation.navigate('CryptoAssetSelection')}
            analytics={['CryptoCrossSellInterstitialStart']}
            testID={`${TEST_ID}-start-button`}
          >
            {templateTs1('cryptoCrossSellStart')}
          </Button>
          <Button
            variant="tertiary"
            color="productCrypto"
            onPress={decline}
            analytics={['CryptoCrossSellInterstitialNotInterested']}
            testID={`${TEST_ID}-not-interested-button`}
          >
            {templateTs1('cryptoCrossSellNotInterested')}
          </Button>
        </Box>
      }
      testID={TEST_ID}
    />
  );
}
