import { ReferralPage } from '@/components/referral/ReferralPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const ReferralScreen = () => (
  <ReferralPage
    title={templateTs1('referralTitle')}
    titleSize="large"
    shareAnalytics={['ReferralShareButton']}
    testID="referral"
  />
);
