import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { type Advance, createAdvanceDesk } from './createAdvanceDesk';
import { explainAdvanceError } from './explainAdvanceError';

const logger = new EnhancedLogger({ namespace: 'Crewline', teamTag: 'CREWLINE' });

type Ending = {
  /** Leaves the screen, which pays no second advance. */
  onPaid: () => void;
  /** Runs before the customer is told why. */
  onFailed?: () => void;
};

/** Has an advance paid into the customer's account, and tells if that fails. */
export function useAdvancePayout({ onPaid, onFailed }: Ending) {
  const store = useAppStore();
  const [payOnce] = useState(() => createAdvanceDesk(store));
  // Known at once, where a second press comes before the screen is drawn anew.
  const isTaken = useRef(false);
  const [stage, setStage] = useState<'idle' | 'sending' | 'checking' | 'paid'>('idle');
  usePreventRemove(stage === 'sending' || stage === 'checking', () => {});

  // The screen can't be left before it has been drawn as no longer busy.
  const leave = useEffectEvent(onPaid);
  useEffect(() => {
    if (stage === 'paid') leave();
  }, [stage]);

  async function payOut(advance: Advance): Promise<void> {
    if (isTaken.current) return;
    isTaken.current = true;
    setStage('sending');
    try {
      await payOnce(advance, () => setStage('checking'));
      setStage('paid');
    } catch (error) {
      logger.error('Unable to create an advance', { error });
      isTaken.current = false;
      setStage('idle');
      onFailed?.();
      store.dispatch(showErrorModal(explainAdvanceError(error)));
    }
  }

  return {
    payOut,
    isPaying: stage !== 'idle',
    /** The reply was lost, and the account is being looked at. */
    isChecking: stage === 'checking',
  };
}
