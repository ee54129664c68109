import { type ComponentType, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { LoansCard } from '@/modules/loans/LoansCard';
import { PayLaterCard } from '@/modules/payLater/PayLaterCard';
import { HomeBulletins } from '../bulletins/HomeBulletins';
import { BalanceWirelessPlanCard } from '../cards/BalanceWirelessPlanCard';
import { CrewlineCard } from '../cards/CrewlineCard';
import { CreditBuilderCard } from '../cards/creditBuilder/CreditBuilderCard';
import { CreditCardFirstSteps } from '../cards/creditCard/CreditCardActivationChecklist';
import { CreditCardCard } from '../cards/creditCard/CreditCardCard';
import { CreditInsightsCard } from '../cards/creditInsights/CreditInsightsCard';
import { CreditInsightsUnlockCard } from '../cards/creditInsights/CreditInsightsUnlockCard';
import { DiscoverMore } from '../cards/discoverMore/DiscoverMore';
import { CryptoCard } from '../cards/markets/CryptoCard';
import { CryptoWelcomePromoCard } from '../cards/markets/CryptoWelcomePromoCard';
import { InvestCard } from '../cards/markets/InvestCard';
import { PointsWalletPromotionTile } from '../cards/PointsWalletPromotionTile';
import { NearestOffer } from '../nearestOffer/NearestOffer';
import { SequencedModules } from '../sequence/SequencedModules';
import { HomeTasks } from '../tasks/HomeTasks';
import { ProductPlaces } from './ProductPlaces';
import { PRODUCT_SECTIONS, type ProductWithCard } from './sections';
import { useGetHomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';
import './strings';

const CARDS: Record<ProductWithCard, ComponentType> = {
  showCreditCardCard: CreditCardCard,
  showPosLoanCard: LoansCard,
  showPayLaterCard: PayLaterCard,
  showCreditBuilderCard: CreditBuilderCard,
  showCreditInsightsCard: CreditInsightsCard,
  showCryptoCard: CryptoCard,
  showInvestCard: InvestCard,
  showCrewlineCard: CrewlineCard,
  showWirelessCard: BalanceWirelessPlanCard,
};

/**
 * What stands below the balance. Tasks may be tall, small or none, so the products come only once
 * they are known. When that takes too long the products come first, and the tasks below them, where
 * they push nothing down.
 */
export function LaterSections() {
  const { areKnown, areLate, onKnown } = useTasksArrival();
  const tasks = <HomeTasks key="tasks" onKnown={onKnown} />;
  const products =
    areKnown || areLate ? <Products key="products" /> : <ProductPlaces key="places" />;
  return (
    <>
      <HomeBulletins />
      {areLate ? [products, tasks] : [tasks, products]}
      {areKnown ? <Offers /> : null}
      <SequencedModules />
      <NearestOffer />
    </>
  );
}

/** Whether the tasks have their height, and whether the page has given up waiting for them. */
function useTasksArrival() {
  const [areKnown, setAreKnown] = useState(false);
  const [areLate, setAreLate] = useState(false);
  useEffect(() => {
    if (areKnown) return;
    const timer = setTimeout(() => setAreLate(true), TWO_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [areKnown]);
  return { areKnown, areLate, onKnown: () => setAreKnown(true) };
}

function Products() {
  const visibleCards = useGetHomeScreenVisibleCards();
  return PRODUCT_SECTIONS.filter(({ product }) => visibleCards[product]).map(({ product }) => {
    const Card = CARDS[product];
    return <Card key={product} />;
  });
}

/** What the customer could take up, at the end of the page. */
function Offers() {
  const visibleCards = useGetHomeScreenVisibleCards();
  const hasProducts =
    visibleCards.showBankingCard || PRODUCT_SECTIONS.some(({ product }) => visibleCards[product]);
  return (
    <>
      {visibleCards.showCreditCardCard && <CreditCardFirstSteps />}
      <CreditInsightsUnlockCard />
      <CryptoWelcomePromoCard />
      <PointsWalletPromotionTile />
      <DiscoverMore />
      {hasProducts ? null : <NoProducts />}
    </>
  );
}

/** For customers who hold nothing that the home screen shows. */
const NoProducts = () => (
  <Box flexGrow={1} justifyContent="center" alignItems="center" gap="tiny" padding="xl">
    <Text variant="title-m-bold" textAlign="center" accessibilityRole="header">
      {templateTs1('homeNoProductsHeader')}
    </Text>
    <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
      {templateTs1('homeNoProductsBody')}
    </Text>
  </Box>
);
