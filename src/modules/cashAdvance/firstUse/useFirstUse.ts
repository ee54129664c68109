/*
 * Works out from the account which step the introduction is at, and offers the actions for it.
 * Turning cash advance on doesn't navigate by itself: it sets a flag, and an effect moves on to
 * the request screen once the account also shows that an advance can be requested.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type CashAdvanceAccountView,
  toRequestParams,
  useCashAdvanceAccount,
} from '@/domain/cashAdvance/useCashAdvanceAccount';
import { useOptInUserForCashAdvance } from '@/domain/cashAdvance/useOptInUserForCashAdvance';
import { useTellOptFailure } from '@/domain/cashAdvance/useTellOptFailure';
import type { CashAdvanceNavigation } from '../routes';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'CashAdvanceFTUX', teamTag: 'CORE_APP' });

/** What the introduction offers: to turn cash advance on or, for whoever has it, the way on. */
export function useFirstUse() {
  const navigation = useNavigation<CashAdvanceNavigation>();
  const account = useCashAdvanceAccount();
  const [optIn, { isLoading }] = useOptInUserForCashAdvance();
  const [isTurnedOn, setIsTurnedOn] = useState(false);
  const runAlone = useOneAtATime();
  const tellFailure = useTellOptFailure();
  const step = stepOf(account);
  // Covers the opt-in call and the time after it in which the account is loading again, so the
  // customer doesn't see the introduction in between.
  useLoader({
    isLoading: isLoading || (isTurnedOn && step === 'loading'),
    loadingText: { title: templateTs1('cashAdvanceOptInText') },
  });

  const openRequest = () =>
    navigation.replace('CashAdvanceRequestAmountScreen', toRequestParams(account));
  // Whoever has just turned it on wants an advance.
  const goOn = useEffectEvent(openRequest);
  // Needs the flag as well as the step: a customer who arrives already able to request an advance
  // gets a button and isn't moved on unasked.
  const isReady = isTurnedOn && step === 'request';
  useEffect(() => {
    if (isReady) goOn();
  }, [isReady]);

  // The flag is set only after the opt-in has succeeded. A failure is logged and told to the
  // customer but not thrown on, and the step's button remains for another try.
  async function turnOn() {
    try {
      await optIn();
      setIsTurnedOn(true);
    } catch (error) {
      logger.error('Unable to opt in to cash advance', { error });
      tellFailure(error);
    }
  }

  return {
    account,
    step,
    leave: navigation.goBack,
    turnOn: () => runAlone(turnOn),
    openRequest,
    // Replaces the introduction, so going back from the activity screen doesn't return to it.
    openActivity: () => navigation.replace('CashAdvanceActivityScreen'),
  };
}

export type FirstUseStep = 'loading' | 'failed' | 'opt in' | 'request' | 'pay back' | 'unavailable';

/**
 * The order decides where several conditions hold. A customer who opted out but still owes gets
 * pay back, since the debt is checked before the opt-out. Likewise an account that can't request
 * an advance and has no ID is unavailable, not opt in.
 */
function stepOf(account: CashAdvanceAccountView): FirstUseStep {
  if (!account.isKnown) return account.hasFailed ? 'failed' : 'loading';
  if (account.isCashAdvanceWithdrawnAndNeedsPayment) return 'pay back';
  if (account.isOptedOutOfCashAdvance) return 'opt in';
  if (!account.canRequestCashAdvance) return 'unavailable';
  return account.cashAdvanceAccountId ? 'request' : 'opt in';
}
