/*
 * Maps the action names found in a bonus's text to functions that open their destinations, and
 * reports whether one is being followed. A destination that isn't available to this customer has
 * no function, which is how the caller knows to show plain text.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { hasRoute } from '@/core/navigation/hasRoute';
import { DISCOVER_LANDING, landOn } from '@/core/navigation/landOn';
import { useAppSelector } from '@/core/store/hooks';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { selectPointsLedgerSummary } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import type { WalletRoutes } from '../routes';

const logger = new EnhancedLogger({ namespace: 'Rewards 2.0', teamTag: 'PAY' });

/** What the words of a bonus lead to. Those that lead nowhere for this customer are plain text. */
export function useFollowBonusLink({ isEcom, fromDiscover }: WalletRoutes['WelcomeBonusDetails']) {
  const navigation = useNavigation();
  const hasDiscover = hasRoute(navigation, 'Landing', { screen: 'VantuUpsTab' });
  const canUserViewPoints = useCanUserViewPoints();
  const pointsSummary = useAppSelector(selectPointsLedgerSummary);
  const offerChecking = useCheckingOffer({
    trigger: 'WELCOME_BONUS_TILE',
    payload: { pointsData: { canUserViewPoints, pointsSummary } },
  });
  const runOneAtATime = useOneAtATime();
  const [isFollowing, setIsFollowing] = useState(false);

  // The finally clears the busy flag after a failure too; otherwise the page's button would go on
  // loading. The error is logged and ends here, so nobody has to catch it.
  const follow = async (open: () => Promise<void>) => {
    setIsFollowing(true);
    try {
      await open();
    } catch (error) {
      logger.error('Unable to navigate to cross sell', { error });
    } finally {
      setIsFollowing(false);
    }
  };

  // Discover needs its tab to exist, and is left out in a checkout or when the customer came from
  // there.
  const ways: Record<string, (() => void) | false | undefined> = {
    DISCOVER:
      hasDiscover && !isEcom && !fromDiscover && (() => landOn(navigation, DISCOVER_LANDING)),
    VANTU_CASH_ONBOARDING: offerChecking && (() => runOneAtATime(() => follow(offerChecking))),
  };
  // Turns a false entry into undefined; an action that isn't listed gives undefined as well.
  return { isFollowing, getWay: (action: string) => ways[action] || undefined };
}
