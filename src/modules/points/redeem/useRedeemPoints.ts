/*
 * Hands a redemption to the shared payment hook: `redeem` builds the payment with
 * `redemptionPayment`, and `pay` gets it along with a callback that passes that same redemption to
 * `onMade`.
 */
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { type Redemption, redemptionPayment } from './redemptionPayment';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Points Redemption', teamTag: 'CORE_APP' });

/**
 * The values are keys of the string table, not texts to show.
 */
const REFUSALS = {
  INSUFFICIENT_POINTS: 'redeemPointsInsufficientRefusalText',
  POINTS_BELOW_MINIMUM: 'redeemPointsMinimumRefusalText',
};

/** Turns points into money, once however often it is tried; `onMade` shows the success. */
export function useRedeemPoints(onMade: (redemption: Redemption) => void) {
  const dispatch = useAppDispatch();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: { refusals: REFUSALS, product: 'Points' },
    logger,
    failure: 'Unable to redeem points',
  });
  // `isRedeeming` also holds while `isMade` does, so a finished redemption still counts as busy
  // for the caller.
  return {
    redeem: (redemption: Redemption) =>
      pay(redemptionPayment(dispatch, redemption), () => onMade(redemption)),
    isRedeeming: isBusy || isMade,
  };
}
