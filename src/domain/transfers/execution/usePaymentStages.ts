import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLoader } from '@/core/loader/useLoader';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createPaymentDesk } from './createPaymentDesk';
import type { PaymentWords } from './explainTransferError';
import { settleDoubtsAgain } from './useSettleDoubts';
import './strings';

type Options<Made> = {
  /** What it is called under the loader. */
  name: NonNullable<PaymentWords['name']>;
  /** Another page shows meanwhile, or the screen says itself that a payment is on its way. */
  hidesLoader?: boolean;
  /** Tells the customer, and leads on from the screen where that is wished. */
  onMade: (made: Made) => void;
};

type Stage = 'open' | 'sending' | 'checking' | 'made';

/** Takes payments to their end one at a time, under the loader. Nobody can leave the screen meanwhile. */
export function usePaymentStages<Made extends object>(options: Options<Made>) {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const [stage, setStage] = useState<Stage>('open');
  const [made, setMade] = useState<Made>();
  // Known at once, where a second press comes before the screen is drawn anew.
  const isUnderWay = useRef(false);
  const isBusy = stage === 'sending' || stage === 'checking';
  const busyText = templateTs1(
    stage === 'checking' ? 'paymentCheckingText' : 'paymentSendingText',
    { name: templateTs1(options.name) },
  );
  useLoader({
    isLoading: isBusy && !options.hidesLoader,
    skipDelay: true,
    loadingText: { title: busyText },
  });
  usePreventRemove(isBusy, () => {});

  // A screen that can't be drawn any more can't tell how it ended, either.
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const finish = useEffectEvent(options.onMade);
  // The screen can't be left before it has been drawn as no longer busy.
  useEffect(() => {
    if (made) finish(made);
  }, [made]);

  /** Once a payment is made, no other follows. After a failure the customer can try again. */
  async function run(
    make: (onReplyLost: () => void) => Promise<Made>,
    onFailed: (error: unknown) => unknown,
  ) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setStage('sending');
    try {
      const result = await make(() => setStage('checking'));
      setStage('made');
      setMade(result);
      if (isGone.current) settleDoubtsAgain();
    } catch (error) {
      setStage('open');
      isUnderWay.current = false;
      await onFailed(error);
    }
  }
  return { desk, run, isBusy, busyText, stage };
}
