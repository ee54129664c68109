/*
 * Advertises crypto with a campaign tile, and renders nothing if the customer may not be shown it
 * or no tile exists. One hook requests the campaigns, a selector reads the tile from the store,
 * and a load event reports whether the card is visible. Pressing the card opens the cross-sell
 * screen of the crypto stack.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { BankCard } from '@/components/productCards/BankCard';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import { CRYPTO_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useShowCryptoDiscoverMore } from '@/domain/crypto/cryptoAvailability';
import { selectCryptoPromoTile, useUserCampaigns } from '@/domain/points/pointsApi';
import './strings';

/**
 * Kept at module level, so that useLoadEvent gets the same object on every render as long as the
 * visibility stays the same.
 */
const VISIBLE: LoadEventState = { status: 'loaded', properties: { Visible: true } };
const HIDDEN: LoadEventState = { status: 'disabled' };

/** Promises something to customers for their first crypto. */
export function CryptoWelcomePromoCard({ testID = 'crypto-welcome-promo-card' }) {
  const mayPromote = useShowCryptoDiscoverMore();
  const open = useOpenRoute('CryptoStack', { screen: 'CryptoCrossSellInterstitial' });
  // Called for its request alone: the return value is dropped, and the tile is read through the
  // selector.
  useUserCampaigns({ skip: !mayPromote });
  const tile = useAppSelector(selectCryptoPromoTile);
  // A tile in the store is not enough: once mayPromote is false, the card hides even if one is
  // there.
  const isVisible = mayPromote && Boolean(tile);
  // Has to stay above the early return, since React needs the same hooks on each render, and a
  // hidden card reports its state, too.
  useLoadEvent('HomeCryptoWelcomePromoCard', isVisible ? VISIBLE : HIDDEN);
  // isVisible already implies a tile, but TypeScript can't narrow through Boolean(), hence the
  // second test.
  if (!isVisible || !tile) return null;
  return (
    <BankCard
      borderColors={CRYPTO_CARD_GRADIENT}
      animationBorder={1}
      eyebrow={tile.title}
      eyebrowAccessibilityLabel={tile.title}
      header={<Text variant="title-xxl-bold">{tile.unlock_amount_text}</Text>}
      rightNode={
        <VANTUIcon
          name="GraphsEmpty"
          size="sxl"
          color="productCryptoPrimary"
          testID={`${testID}-icon`}
        />
      }
      onPress={open}
      analytics={['CryptoWelcomePromoCard']}
      testID={testID}
    >
      <Divider marginVertical="s" />
      <CryptoWelcomePromoCardSubheader
        leftLabel={tile.details}
        rightLabel={templateTs1('cryptoPromoUnlock')}
      />
    </BankCard>
  );
}

type SubheaderProps = { leftLabel: string; rightLabel: string };

/**
 * The left text takes the free width and wraps, so a long one doesn't push the right label out.
 */
const CryptoWelcomePromoCardSubheader = ({ leftLabel, rightLabel }: SubheaderProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
    <Text variant="title-xs-regular" color="contentSecondary" flex={1}>
      {leftLabel}
    </Text>
    <Text variant="title-xs-bold" color="productCryptoPrimary">
      {rightLabel}
    </Text>
  </Box>
);
