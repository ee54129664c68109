import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { together } from '@/core/api/reading';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describePayday } from '@/domain/crewline/advanceTexts';
import { useAdvanceEligibilityQuery, useEarningsQuery } from '@/domain/crewline/crewlineApi';
import type { CrewlineEarnings } from '@/domain/crewline/endpoints';
import { CrewlineCardSuccess } from './CrewlineCardSuccess';
import './strings';

/** What the customer has earned since payday, and the way to some of it. */
export function CrewlineHome() {
  const { navigate } = useNavigation();
  const earnings = useEarningsQuery();
  const eligibility = useAdvanceEligibilityQuery();
  const retry = () => Promise.all([earnings.refetch(), eligibility.refetch()]);
  return (
    <ScrollLayout
      withoutGutter
      enableRefresh
      onRefresh={retry}
      product="Crewline"
      footer={
        <Button
          color="productBrand"
          disabled={eligibility.data?.advancingEligibilityStatus !== 'ELIGIBLE'}
          onPress={() => navigate('Crewline', { screen: 'FennixAmount' })}
          analytics={['CrewlineGetAdvanceButton']}
          testID="crewline-get-advance"
        >
          {templateTs1('getAdvanceButton')}
        </Button>
      }
      testID="crewline-home"
    >
      <LoadedContent
        query={together(earnings, eligibility)}
        failedTitle={templateTs1('crewlineLoadFailedTitle')}
        outdatedText={templateTs1('crewlineOutdatedText')}
        skeleton={<Skeleton width="100%" height={220} borderRadius={16} />}
        testID="crewline-home"
      >
        {([earned]) => (
          <>
            <Earnings {...earned} />
            <CrewlineCardSuccess />
          </>
        )}
      </LoadedContent>
    </ScrollLayout>
  );
}

const Earnings = ({ paystubStatus, netEarnings, payDate }: CrewlineEarnings) => (
  <Box alignItems="center" gap="xs" paddingVertical="xl">
    <Text variant="title-s-medium" color="contentSecondary">
      {templateTs1(
        paystubStatus === 'FINAL' ? 'earningsFinalNetEarnings' : 'earningsNetEarningsSoFar',
      )}
    </Text>
    <Text variant="title-xxl-bold">{toCurrencyFormatFromPennies(netEarnings)}</Text>
    <Text variant="body-s-regular" color="contentSecondary">
      {templateTs1('crewlinePaydayText', { date: describePayday(payDate) })}
    </Text>
  </Box>
);
