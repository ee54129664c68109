/*
 * Splits the points of an earning into the part for the purchase and the part that a boost added,
 * one row for each. A link below the rows opens a sheet that explains the calculation and what
 * points are worth. Entries without a boost multiplier, and those that aren't earnings, render
 * nothing, so a parent can place the card without checking first.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { toCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsLedgerEntry } from '@/domain/points/endpoints';
import { getPointsText } from '@/domain/points/pointsTexts';
import { geBoostTierValue, POINTS_CONVERSION } from '@/domain/points/pointsValue';
import '../strings';

/** How the points of a purchase add up, where a boost has added some. */
export function EntrySpendTierCard({ entry }: { entry: PointsLedgerEntry }) {
  // Stands before the early return because hooks must run in the same order on each render, also
  // when the entry shows no card.
  const { actionSheetRef, openSheet } = useSheet();
  const { boost } = entry.client_display;
  // A multiplier of zero counts as none here, just like a missing boost. Past this line
  // `boost.multiplier` is known to be a number other than zero.
  if (entry.entry_type !== 'EARN' || !boost?.multiplier) return null;
  const title = templateTs1('pointsCalculationInfoButton');
  // The purchase row shows what is left of `entry_amount` once this part is taken off, so the two
  // rows add up to the entry. With an entry of 30 and a boosted part of 20, they show 10 and 20.
  const boosted = geBoostTierValue(entry, boost.multiplier);
  return (
    <Card paddingVertical="m" testID="points-entry-spend-tier">
      <Text variant="title-s-bold" accessibilityRole="header" marginBottom="s">
        {templateTs1('pointsCalculationTitle')}
      </Text>
      <SpendTierRow
        header={templateTs1('pointsCalculationPurchase')}
        value={getPointsText(entry.entry_amount - boosted)}
        marginBottom="xs"
        testId="spend-tier"
      />
      <SpendTierRow
        header={boost.name ?? ''}
        value={getPointsText(boosted)}
        marginBottom="s"
        testId="boost-tier"
      />
      <Divider />
      <Box paddingTop="s" alignItems="flex-start">
        <Link
          label={title}
          variant="title-s-medium"
          product="Points"
          onPress={openSheet}
          analytics={['PointsCalculationInfo']}
          testID="points-calculation"
        />
      </Box>
      <ActionSheet
        actionSheetRef={actionSheetRef}
        enableDynamicSizing
        hasHeader
        headerText={title}
        accessibilityLabel={title}
        analytics={['PointsCalculationSheet']}
        testID="points-calculation-sheet"
      >
        <Text variant="body-m-regular" color="contentSecondary" margin="m">
          {`${templateTs1('pointsCalculationText')} ${templateTs1('pointsCalculationWorth', {
            points: toFormatValuePattern(POINTS_CONVERSION.points),
            value: toCurrencyFormat(POINTS_CONVERSION.dollar, false),
          })}`}
        </Text>
      </ActionSheet>
    </Card>
  );
}

interface SpendTierRowProps {
  /**
   * Prefix for three test IDs: `spend-tier` gives `spend-tier-row`, `spend-tier-header` and
   * `spend-tier-value`.
   */
  testId: string;
  header: string;
  value: string;
  marginBottom?: SpacingKey;
}

/**
 * Only the header may shrink, so a long boost name gives way and the value keeps its width.
 */
const SpendTierRow = ({ testId, header, value, marginBottom = 'none' }: SpendTierRowProps) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    gap="m"
    marginBottom={marginBottom}
    testID={`${testId}-row`}
  >
    <Text
      variant="title-s-medium"
      color="contentTertiary"
      flexShrink={1}
      testID={`${testId}-header`}
    >
      {header}
    </Text>
    <Text variant="title-s-medium" color="contentTertiary" testID={`${testId}-value`}>
      {value}
    </Text>
  </Box>
);
