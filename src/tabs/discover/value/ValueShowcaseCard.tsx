import { useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import Legend from 'vantu-ui/molecules/charts/Legend';
import { Header } from 'vantu-ui/molecules/Header';
import { CircularSegmentProgress } from 'vantu-ui/molecules/progress/CircularSegmentProgress';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { toCurrencyFormat } from '@/core/format/currency';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { userFeatureIsAvailable } from '@/domain/bankingUser/featureKeys';
import { useBankingFeaturesQuery } from '@/domain/bankingUser/useBankingFeaturesQuery';
import { growthOf, isDifferenceValid } from '@/domain/rewards/toastRules';
import {
  useUserCanViewValueShowcase,
  useValueShowcaseTotalBalance,
} from '@/domain/rewards/useValueShowcaseToastMessages';
import { SHOWCASE_CATEGORIES } from '@/modules/rewards/lifetime/showcaseCategories';
import './strings';

const TEST_ID = 'value-showcase';
const RING_RADIUS = 18;

/** What the account has brought its customer altogether. */
export const ValueShowcaseCard = () => (useUserCanViewValueShowcase() ? <LifetimeValue /> : null);

function LifetimeValue() {
  const value = useValueShowcaseTotalBalance();
  const { isLoading, currentTotal: total, previousTotal } = value;
  // From here on the customer knows these sums.
  useBlurEffect(() => {
    if (value.hasTotalDifference) value.storeLatestValues();
  });
  if (!isLoading && total === undefined) return null;

  const parts = SHOWCASE_CATEGORIES.map(({ key, label, color }) => {
    const earned = value.categories.find(({ category }) => category === key)?.rewardsTotal ?? 0;
    return { key, label, color, earned, share: total ? earned / total : 0 };
  });
  const range = getPercentageRange(value.percentile);
  return (
    <Card marginHorizontal="gutter" marginTop="s" testID={`${TEST_ID}-card`}>
      <Header
        border
        eyebrow={templateTs1('lifetimeRewardsCardEyebrow')}
        title={total === undefined ? undefined : toCurrencyFormat(total)}
        subheader={subheaderOf(total, previousTotal)}
        customSubheader={range && total ? <TopUserLabel range={range} /> : undefined}
        skeleton={isLoading}
        skeletonLabels={['title', 'subheader']}
        rightNode={
          total ? (
            <CircularSegmentProgress
              radius={RING_RADIUS}
              segments={parts.map(({ key, color, share }) => ({
                color,
                progress: share,
                testID: `${TEST_ID}-segment-${key}`,
              }))}
              testID={`${TEST_ID}-complication`}
            />
          ) : undefined
        }
        testID={TEST_ID}
      />
      <ValueShowcaseCardLegend parts={parts} isLoading={isLoading} />
      <Way hasEarned={Boolean(total)} />
    </Card>
  );
}

function subheaderOf(total = 0, previousTotal?: number) {
  if (total === 0) return templateTs1('lifetimeRewardsCardNone');
  const difference = previousTotal === undefined ? 0 : growthOf(total, previousTotal);
  return isDifferenceValid({ difference })
    ? templateTs1('lifetimeRewardsCardGrowth', { amount: toCurrencyFormat(difference) })
    : templateTs1('lifetimeRewardsCardSubheader');
}

/**
 * The percentage of customers among whom this one ranks. It is only told of the very first, and never
 * too high. A percentile runs from 0 to 1, and higher ranks higher.
 */
export function getPercentageRange(percentile?: number): number | undefined {
  if (percentile === undefined) return undefined;
  const percentAhead = (Math.round((1 - percentile) * 10_000) / 10_000) * 100;
  return percentAhead >= 0 && percentAhead <= 1 ? 10 : undefined;
}

const TopUserLabel = ({ range }: { range: number }) => (
  <AnimatedBox flexDirection="row" alignItems="center" gap="tiny" marginTop="tiny">
    <VANTUIcon name="GenericRewardsBadge" size="m" color="orange" />
    <Text
      variant="title-xs-regular"
      color="contentSecondary"
      flexShrink={1}
      testID={`${TEST_ID}-subheader`}
    >
      {templateTs1('lifetimeRewardsCardTopUser', { range })}
    </Text>
  </AnimatedBox>
);

type LegendProps = {
  parts: { label: string; color: ColorKey; earned: number }[];
  isLoading: boolean;
};

/** Names the colours of the ring, or says what each stands for. */
function ValueShowcaseCardLegend({ parts, isLoading }: LegendProps) {
  const [showValues, setShowValues] = useState(false);
  const [hasSwitched, setHasSwitched] = useState(false);
  const legend = {
    textColor: 'contentTertiary',
    textVariant: 'body-micro-regular',
    testID: `${TEST_ID}-legend`,
  } as const;
  if (isLoading) return <Legend {...legend} items={parts} skeleton />;
  const told = parts.map(({ label, earned }) => `${label} ${toCurrencyFormat(earned)}`);
  return (
    <AnimatedBox key={String(showValues)} disabledEntering={!hasSwitched}>
      <Legend
        {...legend}
        items={parts.map(({ label, color, earned }) => ({
          label: showValues ? toCurrencyFormat(earned) : label,
          color,
        }))}
        accessibilityLabel={told.join(', ')}
        onPress={() => {
          setShowValues(!showValues);
          setHasSwitched(true);
        }}
        analytics={['ValueShowcaseLegend', { ShowsValues: !showValues }]}
      />
    </AnimatedBox>
  );
}

/** To what came in, or for beginners to the ways to earn. */
function Way({ hasEarned }: { hasEarned: boolean }) {
  const { data: features } = useBankingFeaturesQuery();
  const canViewTransactions = userFeatureIsAvailable(
    features?.user_can_view_value_showcase_transactions,
  );
  const openTransactions = useOpenRoute('Rewards', { screen: 'ValueShowcaseTransactions' });
  const openHowTo = useOpenRoute('Rewards', { screen: 'HowToSaveMore' });
  const isToTransactions = hasEarned && canViewTransactions;
  return (
    <Box alignSelf="flex-start" paddingTop="xs" paddingBottom="s">
      <Link
        label={
          isToTransactions
            ? templateTs1('lifetimeRewardsCardTransactions')
            : templateTs1('lifetimeRewardsCardHowTo')
        }
        onPress={isToTransactions ? openTransactions : openHowTo}
        analytics={[isToTransactions ? 'ValueShowcaseTransactions' : 'ValueShowcaseHowToSaveMore']}
        testID={TEST_ID}
      />
    </Box>
  );
}
