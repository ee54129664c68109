import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Leads to the rules of cash back, from within or after a text. */
export const CashRewardsTerms = () => (
  <Text variant="title-xs-regular" color="contentTertiary">
    {templateTs1('see')}{' '}
    <InlineLink
      color="contentTertiary"
      onPress={() => openUrlInBrowser(config.VANTU_CASH_REWARDS_PROGRAM_TERMS)}
      analytics={['RewardsProgramTerms']}
      testID="rewards-learn-more"
    >
      {templateTs1('rewardsOfferDetailsCashRewardProgramTerms')}
    </InlineLink>
    {templateTs1('rewardsOffersAboutCashRewardsForDetails')}
  </Text>
);
