/*
 * Shows an empty gauge with a short pitch and a button that opens the activation screen.
 * CreditInsightsTab puts it in place of the score page, so it reads no score and runs no credit
 * query.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** For customers who don't have their score in the app yet. */
export function GetScoreCard() {
  // The hook returns the press handler, so nothing is opened until the button is pressed. The
  // gauge below is given a score of 0 as there is none to show, and shares its test id with the
  // one on the score page; the id of the outer box tells the two apart.
  const activate = useOpenRoute('CrossSell', { screen: 'ActivateCreditInsights' });
  return (
    <Box alignItems="center" gap="s" padding="xl" testID="get-credit-score">
      <CreditBuilderScoreGauge score={0} size={160} showGaugeOnly testID="credit-score-gauge" />
      <Text variant="title-l-bold" textAlign="center" accessibilityRole="header">
        {templateTs1('getScoreTitle')}
      </Text>
      <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
        {templateTs1('getScoreText')}
      </Text>
      <Box width="100%" marginTop="m">
        <Button
          color="productCreditScore"
          onPress={activate}
          analytics={['CreditScoreActivate']}
          testID="get-credit-score-button"
        >
          {templateTs1('getScoreButton')}
        </Button>
      </Box>
    </Box>
  );
}
