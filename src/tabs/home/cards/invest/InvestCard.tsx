/*
 * Draws the investment card of the home screen: the total value as its title and, below it, the
 * day's performance or a text for an empty portfolio. useInvestCard supplies the summary, market
 * state, failure flag and refetch. ProductCard takes these together with the skeleton, and its
 * child function builds the BankCard from the summary's value and performance.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BankCard } from '@/components/productCards/BankCard';
import { CardAmount } from '@/components/productCards/CardAmount';
import { ProductCard } from '@/components/productCards/ProductCard';
import { INVEST_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { InvestCardSkeleton } from './InvestCardSkeleton';
import { InvestCardSubheader } from './InvestCardSubheader';
import { useInvestCard } from './useInvestCard';
import '../marketStrings';

/**
 * The performance picks the subheader. Only undefined drops the custom one and leaves the plain
 * text; a performance of 0 is a known result and still gets its InvestCardSubheader.
 */
export function InvestCard() {
  const { summary, state, hasFailed, refetch } = useInvestCard();
  // Created up here because it is a hook; the child function of ProductCard just passes it on.
  const open = useOpenRoute('Invest', { screen: 'InvestLanding' });
  return (
    <ProductCard
      data={summary}
      hasFailed={hasFailed}
      refetch={refetch}
      eyebrow={templateTs1('invest')}
      Skeleton={InvestCardSkeleton}
      testID="invest-card"
    >
      {({ value, performance }) => (
        <BankCard
          borderColors={INVEST_CARD_GRADIENT}
          eyebrow={templateTs1('invest')}
          title={<CardAmount value={value} />}
          subheader={templateTs1('investCardEmpty')}
          customSubheader={
            performance === undefined ? undefined : (
              <InvestCardSubheader
                state={state}
                openMarketSuffix={templateTs1('cardPerformanceToday')}
                closedMarketLabel={templateTs1('cardMarketClosed')}
                performance={performance}
              />
            )
          }
          rightNode={
            <CircleWell color="productInvestPrimaryAlpha">
              <VANTUIcon name="GraphsUpArrow" product="Invest" />
            </CircleWell>
          }
          onPress={open}
          analytics={['InvestCard']}
          testID="invest-card"
        />
      )}
    </ProductCard>
  );
}
