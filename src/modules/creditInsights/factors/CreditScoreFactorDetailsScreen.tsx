/*
 * Shows a factor's header with a fixed text in place of the report lines, then the footer. The
 * factor item comes whole from the route, and just the grade ranges are fetched.
 * CreditScoreFactors opens this screen for factors it finds unavailable.
 */
import type { RouteProp } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditScoreIngredientsMappingQuery } from '@/domain/creditInsights/creditReportApi';
import { TradelineFooter } from '../report/TradelineFooter';
import type { CreditInsightsRoutes } from '../routes';
import { CreditScoreFactorDetailsHeader } from './CreditScoreFactorDetailsHeader';
import '../strings';

type Props = { route: RouteProp<CreditInsightsRoutes, 'CreditScoreFactorDetails'> };

/** What a factor is, for those whose report says nothing of it yet. */
export function CreditScoreFactorDetailsScreen({ route }: Props) {
  const { item } = route.params;
  // There is no loading or error state: until the ranges arrive, or if they fail to, the header is
  // drawn without them and its table falls back to the empty mapping.
  const { data } = useGetCreditScoreIngredientsMappingQuery();
  return (
    <ScrollLayout testID="credit-score-factor-details">
      <CreditScoreFactorDetailsHeader scoreFactorItem={item} ranges={data?.ranges[item.factor]} />
      <Text
        variant="body-s-regular"
        color="contentSecondary"
        textAlign="center"
        marginTop="m"
        testID="score-factor-missing-text"
      >
        {templateTs1('scoreFactorMissingText')}
      </Text>
      <TradelineFooter />
    </ScrollLayout>
  );
}
