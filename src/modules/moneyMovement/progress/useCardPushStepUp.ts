import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import {
  cancelPush,
  type HeldPush,
  lookUpPush,
  refreshAfterPush,
  resendCode,
  submitCode,
} from '@/domain/transfers/progress/heldPushes';
import '@/core/forms/otp/strings';
import '@/domain/transfers/progress/strings';

export const CODE_LENGTH = 6;

/** After these the push still waits, or may. */
const ASKS_AGAIN = {
  wrongCode: 'cardPushStepUpWrongCodeText',
  expiredCode: 'cardPushStepUpExpiredCodeText',
  waiting: 'cardPushStepUpNotCheckedText',
  unknown: 'cardPushStepUpUnknownText',
};

type Work = 'submitting' | 'checking' | 'resending' | 'canceling';

/** Without a word, nobody can tell whether the push was sent. */
export type OnEnd = (isSent?: boolean) => void;

/** Ends a held push, with the customer's code or without. */
export function useCardPushStepUp(push: HeldPush, onEnd: OnEnd) {
  const store = useAppStore();
  const { show } = useToast();
  const [code, setCode] = useState('');
  const [errorKey, setErrorKey] = useState<string>();
  const [work, setWork] = useState<Work>();
  const runAlone = useOneAtATime();
  const mayBeSent = useRef(false);

  const alone = (name: Work, act: () => Promise<void>) =>
    runAlone(async () => {
      setWork(name);
      setErrorKey(undefined);
      await act();
      setCode('');
      setWork(undefined);
    });

  function end(isSent?: boolean) {
    void refreshAfterPush(store);
    onEnd(isSent);
  }

  function fail(header: string, subheader: string, isSent: boolean) {
    store.dispatch(
      showErrorModal({
        headerText: templateTs1(header),
        subheaderText: templateTs1(subheader),
        product: 'Cash',
      }),
    );
    end(isSent);
  }

  async function submit(otp: string) {
    const outcome = await submitCode(store, push, otp, () => setWork('checking'));
    mayBeSent.current = outcome === 'unknown';
    if (outcome === 'sent') end(true);
    else if (outcome === 'stopped')
      fail('transferNotMadeErrorHeader', 'cardPushStoppedSubHeader', false);
    else setErrorKey(ASKS_AGAIN[outcome]);
  }

  async function resend() {
    if (!(await resendCode(store, push))) return setErrorKey('cardPushStepUpNotResentText');
    show({ header: templateTs1('passwordlessCodeResendToast'), product: 'Cash' });
  }

  async function cancel() {
    let state = mayBeSent.current ? await lookUpPush(store, push) : 'waiting';
    if (state !== 'sent' && state !== 'stopped') {
      // What can't be taken back may have been let go meanwhile, by a code whose answer got lost.
      state = (await cancelPush(store, push)) ? 'stopped' : await lookUpPush(store, push);
    }
    if (state === 'sent') return end(true);
    if (state === 'stopped') {
      show({
        header: templateTs1('cardPushCanceledHeader'),
        subheader: templateTs1('cardPushCanceledSubHeader'),
        product: 'Cash',
      });
      return end(false);
    }
    if (state !== 'unknown') {
      return fail('transferNotMadeErrorHeader', 'cardPushHeldSubHeader', false);
    }
    store.dispatch(showErrorModal(explainTransferError(new LostReplyError())));
    end();
  }

  return {
    code,
    errorText: errorKey && templateTs1(errorKey),
    work,
    /** The code is sent with its last digit. */
    type(digits: string) {
      setCode(digits);
      setErrorKey(undefined);
      if (digits.length === CODE_LENGTH) alone('submitting', () => submit(digits));
    },
    resend: () => alone('resending', resend),
    cancel: () => alone('canceling', cancel),
  };
}
