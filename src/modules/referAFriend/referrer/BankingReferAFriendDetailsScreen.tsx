/*
 * Lays out a referral campaign as a numbered list of steps, with its dates beneath the title and a
 * link to its terms at the end. Campaign, permissions and the program flag come from separate
 * hooks, and their states are checked in a fixed order: failure, then loading, then an ended
 * program, then the content. The hooks stand above the first return, since React needs the same
 * hooks in the same order on every render.
 */
import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ProgramEnded } from '@/components/referral/ProgramEnded';
import { toDateFormat } from '@/core/dates/formatDate';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import {
  referralEndDate,
  referralStartDate,
  useIsReferralActive,
  useReferralFlag,
} from '@/domain/referAFriend/referralProgram';
import { useReferralCampaign } from '@/domain/referAFriend/useReferralCampaign';
import type { ReferAFriendRoutes } from '../routes';
import './strings';

type Props = { route: RouteProp<ReferAFriendRoutes, 'BankingReferAFriendDetails'> };

const TEST_ID = 'refer-a-friend-details';

/** How an invitation turns into points, step by step. */
export function BankingReferAFriendDetailsScreen({ route: { params } }: Props) {
  const { campaign, isLoading, hasFailed } = useReferralCampaign(params);
  const permissions = useBankingPermissions();
  const isActive = useIsReferralActive();
  const dates = useCampaignDates();
  // Failure comes before loading, so a failed campaign shows the card even while the permissions
  // are still unknown.
  if (hasFailed || permissions.hasFailed) {
    return (
      <ScrollLayout testID={TEST_ID}>
        <LoadFailedCard title={templateTs1('referralDetailsFailed')} testID={`${TEST_ID}-failed`} />
      </ScrollLayout>
    );
  }
  // Only whether the permissions are known matters here; their content isn't read.
  if (isLoading || !permissions.isKnown) return null;
  // By now nothing is loading and nothing has failed, so a missing campaign means that there is
  // none to show.
  if (!campaign || !isActive) return <ProgramEnded />;
  const { header, steps, terms_url } = campaign.campaign_content;
  return (
    <ScrollLayout testID={TEST_ID}>
      <PageTitle title={header} subtitle={dates} paddingHorizontal="none" testID={TEST_ID} />
      <Box role="list" gap="l" marginTop="s" marginBottom="xl">
        {steps.map(({ title, text }, index) => (
          <Box key={title} role="listitem" flexDirection="row" gap="s">
            <CircleWell color="accentAExtraDark">
              <Text variant="title-s-bold" color="accentA">
                {index + 1}
              </Text>
            </CircleWell>
            <Box flex={1} gap="xtiny">
              <Text variant="title-s-bold">{title}</Text>
              <Text variant="title-xs-regular" color="contentSecondary">
                {text}
              </Text>
            </Box>
          </Box>
        ))}
      </Box>
      <Link
        label={templateTs1('referralDetailsTerms')}
        onPress={() => openUrlInBrowser(terms_url)}
        analytics={['BankingReferAFriendDetailsTerms']}
        testID={`${TEST_ID}-terms`}
      />
    </ScrollLayout>
  );
}

/** On which days an invitation counts, as far as that is set. */
function useCampaignDates(): string | undefined {
  const flag = useReferralFlag();
  // A date that isn't set passes through the && unformatted and stays falsy, which the checks
  // below rely on.
  const [start, end] = [referralStartDate(flag), referralEndDate(flag)].map(
    (date) => date && toDateFormat(date, 'lt_month_sn_day_ln_year'),
  );
  // The end decides: a start alone gives no subtitle, an end alone gives the "until" wording, and
  // both give the range.
  if (!end) return undefined;
  return start
    ? templateTs1('referralDetailsDates', { start, end })
    : templateTs1('referralDetailsUntil', { end });
}
