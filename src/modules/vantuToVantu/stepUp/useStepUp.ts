import { useRef } from 'react';
import {
  isBankingMoneyMovementStepUpIncorrectInputApiError as isWrongAnswer,
  isBankingMoneyMovementStepUpMaxAttemptsMetApiError as isWrongTooOften,
} from '@/core/api/apiErrorPredicates';
import { useAppDispatch } from '@/core/store/hooks';
import type { VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import { outcomeOfStatus } from '@/domain/vantuToVantu/paymentOutcome';
import {
  useBankingCommandVerifyExternalSendMutation,
  useBankingCommandVerifyInternalSendMutation,
} from '@/domain/vantuToVantu/sendApi';
import type { HeldPayment, LogError } from '../send/Payment';
import { readStatus } from '../send/paymentStatus';
import type { SendMoney } from '../send/useSendMoney';
import { useCancelOnLeaving } from './cancelHeldPayment';

/** What the customer can do about a held payment; nothing while none is held. */
export function useStepUp(money: SendMoney, logError: LogError) {
  const dispatch = useAppDispatch();
  const [verifyInternalSend] = useBankingCommandVerifyInternalSendMutation();
  const [verifyExternalSend] = useBankingCommandVerifyExternalSendMutation();
  /** The hold that is being answered, or was dealt with. */
  const taken = useRef<HeldPayment>(undefined);
  const held = money.progress.stage === 'StepUp' ? money.progress.held : undefined;
  useCancelOnLeaving(held);
  if (!held) return undefined;

  const { userId, transfer, stepUpVerificationType: type } = held;
  const verification = {
    vantu_to_vantu_id: held.vantuToVantuId,
    verification_id: held.verificationId,
    verification_type: type,
  };
  const take = () => {
    const isFree = taken.current !== held;
    taken.current = held;
    return isFree;
  };

  const recover = async (error: unknown) => {
    logError('Unable to complete Vantu to Vantu Transfer Verification command', error, {
      source_user_id: userId,
      transfer_type: transfer.transferType,
      ...verification,
    });
    // Nothing more can be answered, and the money would stay set aside.
    if (isWrongTooOften(error)) return money.cancel(held, 'too many attempts');
    // The answer may have been taken and its reply lost, or the hold may have run out.
    const status = isWrongAnswer(error) ? undefined : await readStatus(dispatch, held);
    if (status && outcomeOfStatus(status) !== 'held') return void money.follow(held, status);
    taken.current = undefined;
    throw error;
  };

  return {
    held,
    /** Fails as the command did, and can then be tried again. */
    async onSubmit(input: string): Promise<void> {
      if (type === 'SMS' || !take()) return;
      const isExternal = transfer.transferType === 'EXTERNAL_SEND';
      const { error } = await (isExternal ? verifyExternalSend : verifyInternalSend)({
        user_id: userId,
        ...verification,
        verification_data: type === 'LAST_FOUR_SSN' ? { last_four_ssn: input } : { otp: input },
      });
      if (error) return recover(error);
      void money.follow(held);
    },
    onCancel: () => void (take() && money.cancel(held)),
    onLeaveHeld: () => void (take() && money.end(held, 'held')),
    onReleased: (status: VantuToVantuStatus) => void (take() && money.follow(held, status)),
  };
}

export type StepUp = NonNullable<ReturnType<typeof useStepUp>>;
