/*
 * Shows the value of the customer's crypto on the home screen, with the day's performance below
 * it. CryptoCard reads the portfolio and gives it to ProductCard, whose child function renders
 * LoadedCard. That component derives the performance from the single coins and draws the BankCard.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { ProductCard } from '@/components/productCards/ProductCard';
import { CRYPTO_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCryptoPortfolioQuery } from '@/domain/crypto/cryptoApi';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import type { CryptoPortfolio } from '@/domain/crypto/endpoints';
import { dayPerformance } from '@/domain/marketData/dayPerformance';
import { CryptoCardSkeleton } from '../cardSkeletons';
import { type CardSubheaderProps, MarketCardSubheader } from './MarketCardSubheader';
import { useCryptoL1Queries } from './useCryptoL1Queries';
import './strings';

export function CryptoCard() {
  const cryptoId = useCryptoAccountId();
  const { refetch } = useCryptoL1Queries();
  // The endpoint and argument are those of useCryptoL1Queries, so RTK Query keeps one cache entry
  // for both, and the refetch from there renews what is shown here. A different argument would
  // break that link.
  const { currentData, isError } = useGetCryptoPortfolioQuery(
    { crypto_id: cryptoId ?? '' },
    { skip: !cryptoId },
  );
  return (
    <ProductCard
      data={currentData}
      hasFailed={isError}
      refetch={refetch}
      eyebrow={templateTs1('cryptoTitle')}
      Skeleton={CryptoCardSkeleton}
      testID="crypto-card"
    >
      {(portfolio) => <LoadedCard portfolio={portfolio} />}
    </ProductCard>
  );
}

function LoadedCard({ portfolio }: { portfolio: CryptoPortfolio }) {
  const open = useOpenRoute('CryptoStack', { screen: 'CryptoLanding' });
  // A coin without a dollar value counts as 0, while its change goes to dayPerformance as it is,
  // known or not.
  const performance = dayPerformance(
    portfolio.currency_data.map((coin) => ({
      value: coin.usd_value ?? 0,
      dayChange: coin.period_change_amount_usd,
    })),
  );
  // The balance, not the performance, picks the subheader. At 0 or less the plain text is left;
  // with a balance of 25 and no known performance, the custom one is still passed but renders
  // nothing.
  return (
    <BankCard
      borderColors={CRYPTO_CARD_GRADIENT}
      eyebrow={templateTs1('cryptoTitle')}
      title={<CardAmount value={portfolio.usd_value} />}
      subheader={templateTs1('cryptoCardEmpty')}
      customSubheader={
        portfolio.usd_value <= 0 ? undefined : (
          <CryptoCardSubheader
            // Coins are traded at any time.
            state="MARKET_OPEN"
            openMarketSuffix={templateTs1('cardPerformanceToday')}
            closedMarketLabel={templateTs1('cardMarketClosed')}
            performance={performance}
          />
        )
      }
      rightNode={
        <CircleWell color="productCryptoPrimaryAlpha">
          <VANTUIcon name="CryptoCoinSet" product="Crypto" />
        </CircleWell>
      }
      onPress={open}
      analytics={['CryptoCard']}
      testID="crypto-card"
    />
  );
}

/**
 * The test ID ends up on the moon icon, which MarketCardSubheader draws for a closed market only.
 */
const CryptoCardSubheader = (props: CardSubheaderProps) => (
  <MarketCardSubheader
    {...props}
    gainColor="green"
    lossColor="red"
    testID="crypto-performance-icon"
  />
);
