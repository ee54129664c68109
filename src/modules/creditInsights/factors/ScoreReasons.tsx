import { useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditScoreFactorsQuery } from '@/domain/creditInsights/creditReportApi';
import { getScoreFactorRouteName } from '@/domain/creditInsights/scoreFactorRoutes';
import '../strings';

/** What would help most to raise the score; nothing where the bureau names nothing. */
export function ScoreReasons({ ciId }: { ciId: string }) {
  const { navigate } = useNavigation();
  const { data } = useGetCreditScoreFactorsQuery({ ci_id: ciId });
  const reasons = data?.factors ?? [];
  if (reasons.length === 0) return null;
  return (
    <>
      <SectionTitle title={templateTs1('scoreReasonsTitle')} testID="score-reasons" />
      <Card testID="score-reasons">
        {reasons.map(({ factor, reason }, index) => (
          <SmallCell
            key={factor}
            LeftColumnPrimary={
              <Text variant="body-s-regular" color="contentSecondary">
                {reason}
              </Text>
            }
            borderBottom={index < reasons.length - 1}
            onPress={() =>
              navigate('CreditBuilderDetail', { screen: getScoreFactorRouteName(factor) })
            }
            accessibilityRole="button"
            analytics={['CreditScoreReason', { factor }]}
            testID={`score-reason-${factor}`}
          />
        ))}
      </Card>
    </>
  );
}
