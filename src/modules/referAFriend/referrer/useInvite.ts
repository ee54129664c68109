import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { formatContactPhoneForApi } from '@/core/format/phone';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRecordReferAFriendInvitationMutation } from '@/domain/referAFriend/bankingReferrerApi';
import { useInvitationsSearch } from '@/domain/referAFriend/invitations';
import { createRefereeSmsIntent, getReferralLink } from '@/domain/referAFriend/smsInvitation';
import type { ReferralCampaign } from '@/domain/referAFriend/useReferralCampaign';
import { shareText } from '@/platform/share/shareText';
import './strings';

const logger = new EnhancedLogger({
  namespace: 'Banking Refer A Friend Phone Selector',
  teamTag: 'CORE_APP',
});

type Friend = { name: string; phoneNumber: string };

/**
 * Gives a function that hands an invitation to the phone's messages, and then lists the friend as
 * invited. Whether the text really goes out, only the customer knows.
 */
export function useInvite(campaign?: ReferralCampaign, referralCode?: string) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runOneAtATime = useOneAtATime();
  const search = useInvitationsSearch(campaign?.campaign_id ?? '');
  const [record] = useRecordReferAFriendInvitationMutation();

  /** Tells whether the customer has gone through with it. */
  async function share(message: string, name: string): Promise<boolean> {
    const { isCopied, isDismissed } = await shareText(message);
    if (isCopied) {
      toast.show({ header: templateTs1('referrerInvitationCopied', { name }), product: 'Cash' });
    }
    return !isDismissed;
  }

  const invite = useAsyncLoader(async ({ name, phoneNumber }: Friend, link: string) => {
    const body = `${campaign?.campaign_content.invite_message} ${link}`;
    let isHandedOver = true;
    await createRefereeSmsIntent({
      phoneNumber,
      body,
      onFallback: async () => {
        isHandedOver = await share(body, name);
      },
      onError(error) {
        isHandedOver = false;
        logger.error('Unable to open an invitation', { error });
        dispatch(
          showErrorModal({
            product: 'Cash',
            headerText: templateTs1('referrerInvitationFailedHeader'),
            subheaderText: templateTs1('referrerInvitationFailedText'),
          }),
        );
      },
    });
    if (!isHandedOver) return false;
    const phone_numbers = [formatContactPhoneForApi(phoneNumber)];
    const { error } = await record({ ...search, name, phone_numbers });
    if (error) {
      logger.error('Unable to record an invitation', { error });
      const header = templateTs1('referrerInvitationNotListed', { name });
      toast.show({ header, isFailure: true, product: 'Cash' });
    }
    return true;
  });

  return (friend: Friend, onInvited?: () => void) => {
    if (!campaign || !referralCode) return;
    const link = getReferralLink({ referralCode, campaignId: campaign.campaign_id });
    runOneAtATime(async () => (await invite(friend, link)) && onInvited?.());
  };
}
