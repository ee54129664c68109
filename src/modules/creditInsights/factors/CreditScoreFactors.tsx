/*
 * Lists the factors of the credit score in a card, one row each with label, grade and a small
 * gauge. The snapshot and the ingredients are merged into items, which feed the rows and travel on
 * as route parameters when a row is pressed. The component also serves as its own skeleton,
 * without data and with the loading flag set.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditScoreSnapshot, ScoreIngredients } from '@/domain/creditInsights/endpoints';
import {
  getColorByType,
  getScoreFactorItems,
  isFactorUnavailable,
  mapValueToDisplay,
  type ScoreFactorItem,
} from '@/domain/creditInsights/scoreFactors';
import '../strings';
import { CreditScoreGaugeBar } from './CreditScoreGaugeBar';

type CreditScoreFactorsProps = {
  /**
   * Both are optional because the loading state is rendered without them; getScoreFactorItems is
   * then called with undefined twice.
   */
  scoreSnapshot?: CreditScoreSnapshot;
  scoreIngredientsData?: ScoreIngredients;
  /**
   * Adds the skeleton cell but doesn't hold back the rows: whatever items there are get drawn
   * below it.
   */
  isLoadingSnapshot: boolean;
};

/** What the score is made of, each with the customer's place on its scale. */
export function CreditScoreFactors(props: CreditScoreFactorsProps) {
  const { scoreSnapshot, scoreIngredientsData, isLoadingSnapshot } = props;
  const { navigate } = useNavigation();
  // Rebuilt when one of the two replies changes, so other renders pass on the same item objects.
  const items = useMemo(
    () => getScoreFactorItems(scoreSnapshot, scoreIngredientsData),
    [scoreSnapshot, scoreIngredientsData],
  );

  // An unavailable factor goes to the general screen, which has no report lines; any other goes to
  // a screen of its own. The item's key is the name of that screen, besides being the React key of
  // the row, so it must match a registered route. The parameter is called item in the first case
  // and scoreFactorItem in the second, as the two screens read different names.
  const handleScoreFactorPress = (item: ScoreFactorItem) =>
    isFactorUnavailable(item)
      ? navigate('CreditBuilderDetail', {
          screen: 'CreditScoreFactorDetails',
          params: { item },
        })
      : navigate('CreditBuilderDetail', { screen: item.key, params: { scoreFactorItem: item } });

  // Title and card are drawn in both states, so just the content of the card changes when the data
  // arrives. Each row is told whether it is the last: with five items that is index 4, and the
  // rows 0 to 3 get a line beneath them.
  return (
    <>
      <SectionTitle title={templateTs1('creditScoreFactorsTitle')} testID="credit-score-factors" />
      <Card testID="credit-score-factors">
        {isLoadingSnapshot ? (
          <SkeletonCellTemplate
            leftColumnLabels={['Primary', 'Secondary']}
            testID="credit-score-factors-skeleton"
          />
        ) : null}
        {items.map((item, index) => (
          <FactorCell
            key={item.key}
            item={item}
            isLast={index === items.length - 1}
            onPress={() => handleScoreFactorPress(item)}
          />
        ))}
      </Card>
    </>
  );
}

type FactorCellProps = { item: ScoreFactorItem; isLast: boolean; onPress: () => void };

/**
 * The secondary title stands in the left column here, while the small gauge carries just the
 * secondary subtitle; on the factor's page the large gauge shows both. Without a percentage the
 * indicator stands at 0, and an unavailable factor has its gauge disabled, though the row can
 * still be pressed. The gauge's test id is the same in each row, so a test has to look for it
 * within the row's own cell.
 */
const FactorCell = ({ item, isLast, onPress }: FactorCellProps) => (
  <SmallCell
    LeftColumnPrimary={
      <Text
        variant="title-s-medium"
        color="contentPrimary"
        testID={`${item.testID}-left-col-header`}
      >
        {item.label}
      </Text>
    }
    LeftColumnSecondary={
      <Text
        variant="title-xs-regular"
        color="contentSecondary"
        testID={`${item.testID}-left-col-subheader`}
      >
        {item.secondaryTitle}
      </Text>
    }
    LeftColumnTertiary={
      <Text
        variant="title-xs-bold"
        color={getColorByType(item.value)}
        testID={`${item.testID}-left-col-tertiary`}
      >
        {mapValueToDisplay(item.value)}
      </Text>
    }
    RightColumnPrimary={
      <CreditScoreGaugeBar
        variant="small"
        creditScoreMetric={item.creditScoreMetric}
        indicatorPosition={item.gaugePercentage ?? 0}
        headerText={item.secondarySubtitle}
        disabled={isFactorUnavailable(item)}
        testID="right-col-header-gauge"
      />
    }
    borderBottom={!isLast}
    onPress={onPress}
    accessibilityRole="button"
    analytics={['CreditScoreFactor', { factor: item.creditScoreMetric }]}
    testID={`${item.testID}-cell`}
  />
);
