import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloReferFriendBenefits } from '@/domain/points/referFriendBenefits';
import { shareText } from '@/platform/share/shareText';
import './strings';

/** Sends the customer's invitation; absent without a link to send. */
export function InviteButton() {
  useGetConstantsQuery();
  const link = useAppSelector(selectTamloReferFriendBenefits)?.referral_link;
  const toast = useToast();
  if (!link) return null;

  const invite = async () => {
    try {
      const { isCopied } = await shareText(templateTs1('tamloReferralInviteMessage', { link }));
      if (isCopied) toast.show({ header: templateTs1('referralInviteCopied'), product: 'Wallet' });
    } catch (error) {
      baseLogger.error('Error opening share action in referrals', { error });
      toast.show({ header: templateTs1('referralInviteFailed', { link }), product: 'Wallet' });
    }
  };
  return (
    <ButtonsContainer>
      <PrimaryButton
        onPress={() => void invite()}
        analytics={['ReferralShareButton']}
        testID="referral-share"
      >
        {templateTs1('referralInviteYourFriends')}
      </PrimaryButton>
    </ButtonsContainer>
  );
}
