import { useRef, useState } from 'react';
import { useVgsSubmitDataLegacy } from '@/core/cardData/useVgsSubmitDataLegacy';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import {
  useGetWalletCardQuery,
  useGetWalletCardsQuery,
  useSetWalletDefaultCardMutation,
} from '@/domain/wallet/haldenWalletApi';
import { selectWalletDefaultCardId, validTamloCards } from '@/domain/wallet/walletCards';
import './strings';

interface Options {
  onAdded: (cardId: string) => unknown;
  /** The wallet has the card, for instance because the first reply got lost. */
  onAlreadyAdded: () => unknown;
}

/** Sends the card that was typed through the vault, and leads on once it can pay. */
export function useAddCheckoutCard({ onAdded, onAlreadyAdded }: Options) {
  const dispatch = useAppDispatch();
  const { submitVgs } = useVgsSubmitDataLegacy('HALDEN');
  const awaitCard = useAwaitCard();
  const awaitAnyCard = useAwaitAnyCard();
  const payByDefault = usePayByDefaultIfFirst();
  const [isAdding, setIsAdding] = useState(false);
  const runAlone = useOneAtATime();
  /** Of a card that was taken but can't pay yet; it isn't sent again. */
  const takenId = useRef<string>(undefined);

  const explain = (headerText: string, subheaderText: string) =>
    void dispatch(showErrorModal({ headerText, subheaderText, product: 'Wallet' }));

  const send = async (address: ApplicationAddress) => {
    const session = await getSession();
    if (!session) throw new Error('There is no session to add a card with');
    const body = { role: 'BOTH', address };
    return submitVgs(VGSEndpointPaths.WALLET_V1, session.token.accessToken, body);
  };

  const run = async (address: ApplicationAddress) => {
    if (!takenId.current) {
      const sent = await send(address);
      if (sent.errorType === 'CARD_ALREADY_ADDED') {
        await awaitAnyCard();
        return onAlreadyAdded();
      }
      if (sent.showError) return explain(sent.errorTitle, sent.errorMessage);
      takenId.current = sent.walletDeviceId;
    }
    const card = await awaitCard(takenId.current);
    if (card?.state === 'ACTIVE') {
      payByDefault(card.card_id);
      return onAdded(card.card_id);
    }
    if (!card)
      return explain(templateTs1('checkoutCardLateTitle'), templateTs1('checkoutCardLateText'));
    takenId.current = undefined;
    explain(templateTs1('vgsErrorTitle'), templateTs1('vgsErrorMessage'));
  };

  const add = (address: ApplicationAddress) =>
    runAlone(async () => {
      setIsAdding(true);
      try {
        await run(address);
      } catch (error) {
        logger.error('Failed to submit wallet device with unknown error', { error });
        dispatch(showErrorModal());
      } finally {
        setIsAdding(false);
      }
    });
  return { add, isAdding };
}

const WAIT = { pollingInterval: 3 * ONE_SEC_IN_MS, pollingMaxIteration: 10 };

const FINAL_STATES = ['ACTIVE', 'REMOVED'];

/** Gives a function that waits until it is decided whether a card can pay; nothing if that takes too long. */
function useAwaitCard() {
  const [start] = usePromisifiedPolling({
    ...WAIT,
    query: useGetWalletCardQuery,
    // A card that was taken just now isn't found yet.
    continuePollingIfError: true,
  });
  return (card_id: string) =>
    start({ card_id }, ({ state }) => FINAL_STATES.includes(state)).catch((error) => {
      logger.error('Reached max polls when trying to submit wallet device', { error });
      return undefined;
    });
}

/** Gives a function that waits until the wallet lists a card that can pay, which is told elsewhere if it never does. */
function useAwaitAnyCard() {
  const [start] = usePromisifiedPolling({ ...WAIT, query: useGetWalletCardsQuery });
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
  return (card_id: string) => {
    const wallet_id = getWalletId();
    if (wallet_id && !getDefaultCardId()) void setDefaultCard({ card_id, wallet_id });
  };
}
