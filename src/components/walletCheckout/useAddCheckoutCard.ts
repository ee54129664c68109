import { useRef, useState } from 'react';
import { isNotFound, readMember } from '@/core/api/apiErrorPredicates';
import { explainCardFailure } from '@/core/cardData/sendThroughVault';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import {
  useGetWalletCardsQuery,
  useSetWalletDefaultCardMutation,
} from '@/domain/wallet/haldenWalletApi';
import { awaitWalletCard, useAddWalletCard } from '@/domain/wallet/useAddWalletCard';
import { rememberFirstCard } from '@/domain/wallet/useSetWalletDefaultCardIfNullEffect';
import { selectWalletDefaultCardId, validTamloCards } from '@/domain/wallet/walletCards';
import './strings';

/** Most banks have set up a card by then. */
const USUAL_WAIT_MS = 5 * ONE_SEC_IN_MS;

interface Options {
  onAdded: (cardId: string) => unknown;
  /** The wallet has the card, for instance because the first reply got lost. */
  onAlreadyAdded: () => unknown;
  /** Its bank has refused the card, which the vault takes but once. */
  onRefused: () => void;
}

/** Sends the card that was typed through the vault, and leads on once it can pay. */
export function useAddCheckoutCard({ onAdded, onAlreadyAdded, onRefused }: Options) {
  const dispatch = useAppDispatch();
  const send = useAddWalletCard();
  const awaitAnyCard = useAwaitAnyCard();
  const payByDefault = usePayByDefaultIfFirst();
  const sending = useUninterrupted();
  /** Of a card that was taken but can't pay yet; it isn't sent again. */
  const takenId = useRef<string>(undefined);
  const [isBankSlow, setIsBankSlow] = useState(false);
  const [isLate, setIsLate] = useState(false);

  const explain = (headerText: string, subheaderText: string) =>
    void dispatch(showErrorModal({ headerText, subheaderText, product: 'Wallet' }));

  const awaitBank = async <Answer>(answer: Promise<Answer>) => {
    const timer = setTimeout(setIsBankSlow, USUAL_WAIT_MS, true);
    try {
      return await answer;
    } finally {
      clearTimeout(timer);
      setIsBankSlow(false);
    }
  };

  const run = async (address: ApplicationAddress) => {
    takenId.current ??= await send({ address });
    payByDefault.remember(takenId.current);
    const card = await awaitBank(awaitWalletCard(dispatch, takenId.current, noteLate));
    if (card?.state === 'ACTIVE') {
      payByDefault.begin(card.card_id);
      return onAdded(card.card_id);
    }
    if (!card) {
      setIsLate(true);
      return explain(templateTs1('checkoutCardLateTitle'), templateTs1('checkoutCardLateText'));
    }
    explain(templateTs1('vgsErrorTitle'), templateTs1('vgsErrorMessage'));
    onRefused();
  };

  const add = (address: ApplicationAddress) =>
    sending.run(async () => {
      try {
        await run(address);
      } catch (error) {
        if (readMember(error, 'data', 'type') === 'CARD_ALREADY_ADDED') {
          await awaitBank(awaitAnyCard());
          return onAlreadyAdded();
        }
        logger.error('Failed to submit wallet device with unknown error', { error });
        const explanation = explainCardFailure(error, templateTs1('walletThing'));
        dispatch(showErrorModal({ ...explanation, product: 'Wallet' }));
      }
    });
  return { add, isAdding: sending.isBusy, isBankSlow, isLate };
}

function noteLate(error: unknown) {
  logger.error(
    isNotFound(error)
      ? 'Reached max polls when trying to submit wallet device'
      : 'submit wallet device error on the add card screen screen failed',
    { error },
  );
}

/** Gives a function that waits until the wallet lists a card that can pay, which is told elsewhere if it never does. */
function useAwaitAnyCard() {
  const [start] = usePromisifiedPolling({
    query: useGetWalletCardsQuery,
    pollingInterval: 3 * ONE_SEC_IN_MS,
    pollingMaxIteration: 10,
  });
  return () =>
    start({ includeRemoved: false }, ({ cards }) => validTamloCards(cards).length > 0).catch(
      (error) => logger.error('Failed to find a card that the wallet has', { error }),
    );
}

/** The first card pays unless the customer picks another. Nobody waits for it, and nothing depends on it. */
function usePayByDefaultIfFirst() {
  const getWalletId = useLazySelector(selectActiveWalletId);
  const [setDefaultCard] = useSetWalletDefaultCardMutation();
  const getDefaultCardId = useLazySelector((state) =>
    selectWalletDefaultCardId(selectActiveWalletId(state) ?? '')(state),
  );
  const getUserId = useLazySelector(selectUserId);
  return {
    /** The customer may be gone before the card can pay. */
    remember(card_id: string) {
      if (!getDefaultCardId()) void rememberFirstCard(getUserId(), card_id);
    },
    begin(card_id: string) {
      const wallet_id = getWalletId();
      if (wallet_id && !getDefaultCardId()) void setDefaultCard({ card_id, wallet_id });
    },
  };
}
