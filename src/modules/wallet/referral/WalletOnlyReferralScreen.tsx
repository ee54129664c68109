import { ReferralPage } from '@/components/referral/ReferralPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/referral/strings';

export const WalletOnlyReferralScreen = () => (
  <ReferralPage
    title={templateTs1('tamloReferralCardHeader')}
    titleSize="small"
    shareAnalytics={['WalletOnlyReferralShareButton']}
    testID="wallet-only-referral"
  />
);
