import {
  type NavigationProp,
  StackActions,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import type { CheckInDoubt } from '@/domain/checkDeposit/checkInDoubt';
import { type Check, createCheckDesk } from '@/domain/checkDeposit/createCheckDesk';
import type { RdcSession } from '@/domain/checkDeposit/endpoints';
import {
  canBeTakenAgain,
  type PendingCheckDeposit,
} from '@/domain/checkDeposit/PendingCheckDeposit';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import type { CheckDepositRoutes } from '../routes';
import { explainCheckError, explainDoubtError } from './explainCheckError';

const logger = new EnhancedLogger({ namespace: 'Check Deposit', teamTag: 'MONEY' });

/** Before the check mark shows, and again before the verdict's page. */
const RDC_ANIMATION_DELAY_MS = 1000;

/** As operators know what went wrong, on each of the two pages. */
function failureTextOf({ isNew, isRetake }: { isNew: boolean; isRetake: boolean }) {
  if (isNew) return `Failed to ${isRetake ? 'update' : 'create'} check deposit`;
  return isRetake ? 'Failed to update deposit' : 'Failed to create';
}

interface DepositOptions {
  /** A check mark shows before the verdict. */
  isNew: boolean;
  onRefused: () => void;
}

/** Hands the check to the bank, and opens its verdict. The screen can't be left meanwhile. */
export function useDepositCheck({ isNew, onRefused }: DepositOptions) {
  const store = useAppStore();
  const [desk] = useState(() => createCheckDesk(store));
  const { show: showSuccess } = useSuccessModal();
  const runOne = useOneAtATime();
  const [isBusy, setIsBusy] = useState(false);
  const [checkAskedAbout, setCheckAskedAbout] = useState<CheckInDoubt>();
  const [unansweredCheck, setUnansweredCheck] = useState<CheckInDoubt>();
  const [verdict, setVerdict] = useState<PendingCheckDeposit>();
  usePreventRemove(isBusy, () => {});
  useOpenVerdict(isBusy ? undefined : verdict);

  async function settle(
    ask: () => Promise<PendingCheckDeposit>,
    explainError: (error: unknown) => ErrorModalPayload | undefined,
  ) {
    setIsBusy(true);
    const failureText = failureTextOf({ isNew, isRetake: verdict !== undefined });
    setVerdict(undefined);
    try {
      const deposit = await ask();
      if (isNew) await celebrate(deposit);
      setVerdict(deposit);
    } catch (error) {
      logger.error(failureText, { error });
      const explanation = explainError(error);
      if (explanation) store.dispatch(showErrorModal(explanation));
      if (!(error instanceof LostReplyError)) onRefused();
    }
    setIsBusy(false);
    setCheckAskedAbout(undefined);
  }

  async function celebrate(deposit: PendingCheckDeposit) {
    if (deposit.processedState === 'PROCESSED_OK') {
      await delay(RDC_ANIMATION_DELAY_MS);
      showSuccess({ product: 'Cash' });
    }
    await delay(RDC_ANIMATION_DELAY_MS);
    if (deposit.processedState === 'PROCESSED_REJECTED') {
      logger.error('Failed to create check deposit', { meta: deposit });
    }
  }

  return {
    isBusy,
    /** The bank has photos of this check, which new ones replace. */
    isRetaking: verdict !== undefined,
    deposit: (session: RdcSession, check: Check) =>
      runOne(() =>
        settle(
          () => desk.deposit(session, check),
          // The page then asks about the check itself.
          (error) => (error instanceof LostReplyError ? undefined : explainCheckError(error)),
        ),
      ),
    findOut: (doubt: CheckInDoubt) =>
      runOne(() => {
        setCheckAskedAbout(doubt);
        return settle(
          () => desk.ask(doubt),
          (error) => {
            if (error instanceof LostReplyError) setUnansweredCheck(doubt);
            return explainDoubtError(error);
          },
        );
      }),
    checkAskedAbout,
    /** The bank was asked about this one in vain. */
    unansweredCheck,
    startAnew: desk.startAnew,
  };
}

/** Whoever may take new photos comes back to this screen; for the others the check is done with. */
function useOpenVerdict(pendingCheckDeposit: PendingCheckDeposit | undefined) {
  const navigation = useNavigation<NavigationProp<CheckDepositRoutes>>();
  const open = useEffectEvent((deposit: PendingCheckDeposit) => {
    const params = { pendingCheckDeposit: deposit };
    if (canBeTakenAgain(deposit.processedState)) {
      navigation.navigate('CheckDepositStatusReview', params);
    } else {
      navigation.dispatch(StackActions.replace('CheckDepositStatusReview', params));
    }
  });
  // The network may be gone by the time that the verdict is there.
  useEffect(() => {
    fetchAhead(() => import('../review/CheckDepositStatusReview')).catch(() => {});
  }, []);
  useEffect(() => {
    if (pendingCheckDeposit) open(pendingCheckDeposit);
  }, [pendingCheckDeposit]);
}
