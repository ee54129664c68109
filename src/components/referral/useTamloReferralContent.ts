import type { BulletPlatterItem } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloReferFriendBenefits } from '@/domain/points/referFriendBenefits';
import type { ReferFriendBenefits } from '@/domain/points/sharedConstants';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { shareText } from '@/platform/share/shareText';
import { useCopy } from '../useCopy';
import './strings';

/** How inviting a friend to the wallet works, and the way to do it, which takes a link to send. */
export function useTamloReferralContent() {
  useGetConstantsQuery();
  const benefits = useAppSelector(selectTamloReferFriendBenefits);
  const canViewPoints = useCanUserViewPoints();
  const toast = useToast();
  const copy = useCopy('Wallet');
  const { showDialog } = useSpeedBumpDialog();
  const runOneAtATime = useOneAtATime();
  const link = benefits?.referral_link;
  const amounts = getAmounts(benefits);

  /** The friends can still get it in another way. */
  const offerLink = () => {
    if (!link) return;
    showDialog({
      product: 'Wallet',
      header: templateTs1('referralInviteFailed'),
      primaryBody: templateTs1('referralInviteFailedBody', { link }),
      primaryButton: {
        text: templateTs1('referralCopyLink'),
        onPress: () => void copy(link, templateTs1('referralLinkCopied')),
      },
    });
  };

  const invite = async () => {
    const key = canViewPoints
      ? 'tamloReferralInviteMessageWithPoints'
      : 'tamloReferralInviteMessage';
    try {
      const { isCopied } = await shareText(templateTs1(key, { ...amounts, link }));
      if (isCopied) toast.show({ header: templateTs1('referralInviteCopied'), product: 'Wallet' });
    } catch (error) {
      baseLogger.error('Error opening share action in referrals', { error });
      offerLink();
    }
  };
  return {
    referFriendSteps: getSteps(amounts),
    shareInvite: link ? () => runOneAtATime(invite) : undefined,
  };
}

type Amounts = { cashBack: string; minSpend: string };

/** An amount that isn't known is left unsaid. */
function getAmounts({ cash_back, minimum_spend }: ReferFriendBenefits = {}): Amounts {
  const amountOf = (value: number) => safeToCurrencyFormat({ value, includeCents: false });
  return {
    cashBack: cash_back
      ? templateTs1('tamloReferralCashBack', { amount: amountOf(cash_back) })
      : templateTs1('tamloReferralAnyCashBack'),
    minSpend: minimum_spend
      ? templateTs1('tamloReferralMinimumSpend', { amount: amountOf(minimum_spend) })
      : templateTs1('tamloReferralAnySpend'),
  };
}

const getSteps = (amounts: Amounts): BulletPlatterItem[] => [
  {
    id: 'bullet-platter-item-1',
    title: templateTs1('tamloReferralStepOne'),
    icon: { name: 'AccountLinkedAccounts' },
    testID: 'wallet-only-referral-cell-1',
  },
  {
    id: 'bullet-platter-item-2',
    title: templateTs1('tamloReferralStepTwo', amounts),
    icon: { name: 'TransactionShopping' },
    testID: 'wallet-only-referral-cell-2',
  },
  {
    id: 'bullet-platter-item-3',
    title: templateTs1('tamloReferralStepThree', amounts),
    icon: { name: 'GenericFeeCircle' },
    testID: 'wallet-only-referral-cell-3',
  },
];
