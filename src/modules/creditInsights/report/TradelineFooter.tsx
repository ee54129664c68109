import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditScoreDate } from '@/domain/creditInsights/creditScoreApi';
import { parseDetailedScoreDate } from '@/domain/creditInsights/scoreHistory';
import '../strings';

/** Says at the end of a page whose figures these are, and of when. */
export function TradelineFooter() {
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const date = useAppSelector(selectCreditScoreDate(ciId)) ?? new Date();
  return (
    <Box
      flexGrow={1}
      justifyContent="flex-end"
      alignItems="center"
      gap="tiny"
      paddingHorizontal="m"
      paddingVertical="l"
    >
      <Text
        variant="body-micro-regular"
        color="contentTertiary"
        textAlign="center"
        testID="tradeline-disclaimer-text"
      >
        {templateTs1('tradelineDisclaimerText', { scoreDate: parseDetailedScoreDate(date) })}
      </Text>
      <Link
        label={templateTs1('tradelineLinkLearnMore')}
        variant="body-micro-medium"
        product="CreditScore"
        onPress={() => openUrlInBrowser(config.VANTU_CREDIT_SCORE_ONBOARDING_GUIDE)}
        analytics={['CreditScoreTradelineTransunionLearnMore']}
        testID="tradeline-disclaimer-link"
      />
    </Box>
  );
}
