/*
 * Draws the ring of one period with a legend for the total or the selected category, and under it
 * a line that compares the period with the one before. A single hook supplies the shares, the
 * sums, the comparison and the state of loading, and the code here decides how they look. While
 * loading, the same layout stands with skeletons; a failure replaces it with a message and a retry
 * in a box of the same height.
 */
import { useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { RoundedPieChart } from 'vantu-ui/molecules/charts/RoundedPieChart';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useLoadFailedText } from '@/core/layout/useLoadFailedText';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SpendingInsight } from '@/domain/creditCard/endpoints';
import { getCreditCardTransactionCategoryIconProps } from '../transactionIcons';
import type { SpendingInsightChartPercentage } from './buildChartPercentage';
import { formatReward } from './formatReward';
import { type ChartOptions, useSpendingInsightsChart } from './useSpendingInsightsChart';
import './strings';

/**
 * The most the ring takes up; in a narrow window it is drawn smaller, while the height kept for it
 * stays the same.
 */
const SIZE = 314;
const THICKNESS = 24;
/** Of the ring with what stands under it. */
export const CHART_HEIGHT = SIZE + 60;
/**
 * The carousel draws up to three charts at once and they share these IDs, so a test that looks for
 * one can find several.
 */
const TEST_ID = 'spending-insights-chart';

/** What was spent in a period, by category, and whether it was more than before. */
export function SpendingInsightsChart(options: ChartOptions) {
  // This and the hooks below have to stay above the return for errors, as React needs them called
  // in the same order on every render.
  const chart = useSpendingInsightsChart(options);
  const { isLoading } = chart;
  const { width } = useWindowDimensions();
  const { spacing } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const loadFailedText = useLoadFailedText();
  // Comes before the legend and the ring, which therefore needn't deal with a failed load. `void`
  // drops what `refetch` returns; the outcome shows through the hook.
  if (chart.isError) {
    return (
      <Box height={CHART_HEIGHT} justifyContent="center">
        <ListMessage
          title={templateTs1('creditCardSpendingInsightsFailed')}
          text={loadFailedText}
          buttonText={templateTs1('creditCardSpendingInsightsRetry')}
          buttonColor="productCreditCard"
          onPress={() => void chart.refetch()}
          analytics={['CreditCardSpendingInsightsRetry']}
          testID={`${TEST_ID}-failed`}
        />
      </Box>
    );
  }
  // Built once and placed in one of two spots: inside the ring, or below it when enlarged, where
  // the circle doesn't limit its width.
  const legend = <SpendingInsightChartLegend {...chart} />;
  // The ring keeps a gutter free on both sides: in a window 320 wide with a gutter of 16 it would
  // be 288, and from 346 on the full 314. The selection is held back while loading, so that no
  // share of the skeleton stands out.
  return (
    <Box height={CHART_HEIGHT} alignItems="center">
      <RoundedPieChart
        data={chart.chartData}
        size={Math.min(SIZE, width - 2 * spacing.gutter)}
        radius={THICKNESS}
        legend={isEnlarged ? null : legend}
        selectedIndex={isLoading ? null : chart.selectedIndex}
        skeleton={isLoading}
        chartAccessibilityLabel="Spending insights chart"
        testID={TEST_ID}
      />
      {isEnlarged ? legend : null}
      <ComparisonRow {...chart.comparison} isLoading={isLoading} />
    </Box>
  );
}

type ComparisonRowProps = SpendingInsightChartPercentage & { isLoading: boolean };

/**
 * Fills the height that is left, which is 60 of 374 under a full ring with the legend inside.
 * There is no arrow while loading, nor for NONE, whose text can be empty.
 */
const ComparisonRow = ({ text, tick, isLoading }: ComparisonRowProps) => (
  <Box
    flex={1}
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap="tiny"
    paddingHorizontal="gutter"
  >
    {isLoading || tick === 'NONE' ? null : (
      <VANTUIcon
        name={tick === 'UP' ? 'GenericUpArrow' : 'GenericDownArrow'}
        size="l"
        color="contentPrimary"
      />
    )}
    <Text
      variant="title-xs-medium"
      flexShrink={1}
      skeleton={isLoading}
      skeletonOptions={{ width: 230 }}
      testID={`${TEST_ID}-comparison`}
    >
      {text}
    </Text>
  </Box>
);

interface SpendingInsightChartLegendProps {
  /**
   * With null the legend shows the sums of the whole period.
   */
  selectedInsight: SpendingInsight | null;
  totalRewards: number;
  totalSpent: number;
  isLoading: boolean;
}

/** What the ring adds up to, or its selected share. */
function SpendingInsightChartLegend(props: SpendingInsightChartLegendProps) {
  const { selectedInsight, isLoading, totalSpent, totalRewards } = props;
  // The insight itself is tested and not its amount, so a selected category with 0 spent shows 0
  // and not the total. The rewards below follow the same rule.
  const spent = selectedInsight ? selectedInsight.transaction_spend : totalSpent;
  const rewards = selectedInsight ? selectedInsight.total_rewards_earned : totalRewards;
  // Undefined without a selection. The label then falls back to the one for the total, and the
  // icon is left out.
  const name = selectedInsight?.category.name;
  const { wellColor, name: icon } = getCreditCardTransactionCategoryIconProps(name);
  // Skeleton settings for a line of text. They are spread into the three lines, which differ in
  // width alone.
  const line = (width: number) => ({ skeleton: isLoading, skeletonOptions: { width } });
  // The box for the icon keeps its height of 40 when it is empty, so the lines below don't jump
  // when a category is chosen or loading ends.
  return (
    <Box alignItems="center" gap="tiny">
      <Box height={40} justifyContent="center">
        {name && !isLoading ? <VANTUIcon name={icon} color={wellColor} /> : null}
      </Box>
      <Text variant="title-s-medium" color="contentSecondary" {...line(120)}>
        {name ?? templateTs1('creditCardSpendingInsightsTotalSpending')}
      </Text>
      <Text
        variant="title-xl-bold"
        color={spent > 0 ? 'contentPrimary' : 'contentTertiary'}
        {...line(150)}
        testID={`${TEST_ID}-spent`}
      >
        {safeToCurrencyFormat({ value: spent })}
      </Text>
      <Text
        variant="title-s-medium"
        color={rewards > 0 ? 'accentG' : 'contentTertiary'}
        {...line(90)}
      >
        {formatReward(rewards)}
      </Text>
    </Box>
  );
}
