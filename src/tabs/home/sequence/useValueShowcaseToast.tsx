import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { IN_AND_OUT } from 'vantu-ui/organisms/toast/toastStack';
import { type ToastOptions, useToast } from 'vantu-ui/organisms/toast/useToast';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import { useFreeModuleOnTheSequencer, useShouldShowModule } from '@/core/sequencer/turns';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { PointsLedgerSummary } from '@/domain/points/endpoints';
import { usePointsSummary } from '@/domain/points/pointsApi';
import { getPointsToastMessage, growthOf, isToastMessageValid } from '@/domain/rewards/toastRules';
import { useValueShowcaseToastMessages } from '@/domain/rewards/useValueShowcaseToastMessages';
import { SIDE, sparkleAnimation } from './sparkleAnimation';

const TURN = { module: 'cashback-toasts', screen: 'Balance' } as const;

/** Tells customers of the points and the money they earned since they were last at home. */
export function useValueShowcaseToast() {
  const points = usePointsToastMessages();
  const values = useValueShowcaseToastMessages();
  const showInTurn = useToastsInTurn();
  const free = useFreeModuleOnTheSequencer(TURN);
  useShouldShowModule({
    ...TURN,
    isReady: !points.isLoading && !values.isLoading,
    condition: points.hasChanged || values.showDifferences,
    callback: () => {
      showInTurn([
        ...points.messages.map(({ message }) => ({ header: message, product: 'Points' as const })),
        ...values.messages.map(({ message }) => ({
          header: message,
          icon: <ValueShowcaseToastLottieIcon />,
        })),
      ]);
      if (points.hasChanged) points.storeNewPointsValues();
      if (values.showDifferences) values.storeNewValues();
      free();
    },
  });
}

/** The points that came in since this device last told of them; redeemed ones are no news. */
function usePointsToastMessages() {
  const key = `${useAppSelector(selectUserId)}:LIFETIME_POINTS_VALUE_TOAST`;
  const stored = useGetAndParseFromAsyncStorage<PointsLedgerSummary>(key);
  const summary = usePointsSummary();
  const balance = summary.currentData?.available_balance;
  const lastSeen = stored.data?.available_balance;
  const difference = growthOf(balance ?? 0, lastSeen);
  return {
    isLoading: stored.isLoading || summary.isLoading,
    hasChanged: balance !== undefined && balance !== lastSeen,
    messages: [getPointsToastMessage({ difference })].filter(isToastMessageValid),
    /** Also a balance of zero: what is earned after it counts from there. */
    storeNewPointsValues: () =>
      void setItemInAsyncStorage(key, JSON.stringify({ available_balance: balance })),
  };
}

const SECONDS_EACH = 4;

/**
 * Shows toasts one after the other, since together they would cover the balance. Those whose turn
 * hasn't come when the customer leaves the screen wait for their return.
 */
function useToastsInTurn() {
  const toast = useToast();
  const isFocused = useIsFocused();
  const [waiting, setWaiting] = useState<ToastOptions[]>([]);
  const [shown, setShown] = useState<string>();

  const [next] = waiting;
  const show = useEffectEvent((options: ToastOptions) => {
    setShown(toast.show({ ...options, duration: SECONDS_EACH }));
    setWaiting((all) => all.slice(1));
  });
  useEffect(() => {
    if (next && isFocused && !shown) show(next);
  }, [next, isFocused, shown]);
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(undefined), SECONDS_EACH * ONE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  // It would lie over the next page's lower end, where a payment says which card pays.
  useBlurEffect(() => shown && toast.close(shown));

  return (toasts: ToastOptions[]) => setWaiting((all) => [...all, ...toasts]);
}

const SQUARE = { width: SIDE, height: SIDE };

/** Plays once, when its toast has slid in. */
function ValueShowcaseToastLottieIcon() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), IN_AND_OUT.durationMs);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box {...SQUARE} aria-hidden testID="value-showcase-toast-icon">
      {isDue ? (
        <VectorAnimationView source={sparkleAnimation} autoPlay loop={false} style={SQUARE} />
      ) : null}
    </Box>
  );
}
