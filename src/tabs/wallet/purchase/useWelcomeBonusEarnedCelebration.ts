import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { useCelebration } from '@/core/celebrations/useCelebration';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { toFormatValuePattern } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import '../strings';

const EVENT = 'WELCOME_BONUS_EARNED';

const buttonAnalytics = (button: 'Redeem' | 'Done'): AnalyticsPair => [
  `WalletPurchaseCompleteDialog${button}Button`,
  { CelebratoryEvent: EVENT, CelebratoryScreenButton: button },
];

/** Celebrates the points of the welcome bonus, and shows the way to redeem them where there is one. */
export function useWelcomeBonusEarnedCelebration() {
  const dispatch = useAppDispatch();
  const { show } = useCelebration();
  const redeem = useRedeem();
  // The bonus is used up, and the balance has grown.
  const finish = () => void readChanged(dispatch, [HALDEN_REWARDS_CAMPAIGNS_TAG]);
  const done = {
    text: templateTs1('done'),
    analytics: buttonAnalytics('Done'),
    onPress: finish,
  };

  return ({ points, paid }: { points: number; paid: string }) => {
    const main = redeem
      ? {
          text: templateTs1('redeem'),
          analytics: buttonAnalytics('Redeem'),
          onPress: () => {
            redeem();
            finish();
          },
        }
      : done;
    show({
      eventName: EVENT,
      confettiType: 'multi',
      showConfetti: true,
      dialogContent: {
        product: 'Points',
        icon: 'GenericRewardsBadge',
        title: templateTs1('tamloYouEarnedPoints', { amount: toFormatValuePattern(points) }),
        body: paid,
        mainButton: main.text,
        mainButtonAnalytics: main.analytics,
        onMainButtonPress: main.onPress,
        ...(redeem && {
          linkButton: done.text,
          linkButtonAnalytics: done.analytics,
          onLinkButtonPress: done.onPress,
        }),
        onClosePress: finish,
        testID: 'welcome-bonus-earned-celebration-modal',
      },
    });
  };
}

/** Points become money in a checking account; whoever has none is offered one, if they may have it. */
function useRedeem(): (() => void) | undefined {
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offerChecking = useCheckingOffer({ trigger: 'WELCOME_BONUS_CELEBRATION_MODAL' });
  const openTransfer = useOpenRoute('Points', {
    screen: 'RedeemPointsTransferScreen',
    params: { isModal: true },
  });
  return hasChecking ? openTransfer : offerChecking;
}
