import { useState } from 'react';
import { useVgsSubmitDataLegacy } from '@/core/cardData/useVgsSubmitDataLegacy';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { useGetWalletCardQuery } from '@/domain/wallet/haldenWalletApi';
import { isDiscountCard } from '@/domain/wallet/walletCards';

const logger = baseLogger.extend('AddCardToWallet');

export type AddedCard = {
  walletDeviceId: string;
  /** Empty while the wallet doesn't list the card yet. */
  lastFourDigits: string;
  /** The card only gives a discount. */
  isGrovaneADBin: boolean;
};

type Outcome = { added: AddedCard } | { errorType?: string };

/** Sends the card that was typed through the vault, and waits until the wallet has it. */
export function useAddCard() {
  const { submitVgs } = useVgsSubmitDataLegacy('HALDEN');
  const [waitForCard] = usePromisifiedPolling({
    query: useGetWalletCardQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 10,
    // The card isn't found until the wallet has it.
    continuePollingIfError: true,
  });
  const [isAdding, setIsAdding] = useState(false);

  const submit = async (billing_address: ApplicationAddress): Promise<Outcome> => {
    const session = await getSession();
    if (!session) return {};
    const body = { role: 'BOTH', billing_address };
    const sent = await submitVgs(VGSEndpointPaths.WALLET_V1, session.token.accessToken, body);
    if (sent.showError) {
      const { errorMessage, errorType, requestId } = sent;
      const message = `Failed to add card with billing address. Message: ${errorMessage}`;
      logger.warn(message, { requestId });
      return { errorType };
    }
    const card = await waitForCard({ card_id: sent.walletDeviceId }).catch(leaveToWallet);
    return { added: toAddedCard(sent.walletDeviceId, card) };
  };

  /** Nothing comes back when the customer has left meanwhile. */
  const add = async (billingAddress: ApplicationAddress): Promise<Outcome | undefined> => {
    setIsAdding(true);
    try {
      return await submit(billingAddress);
    } catch (error) {
      if (error instanceof PollingError) return undefined;
      logger.error('Failed to add new card to wallet: ', { error });
      return {};
    } finally {
      setIsAdding(false);
    }
  };
  return { add, isAdding };
}

/** A card that is late is added all the same; the wallet's own screen waits on. */
function leaveToWallet(error: unknown): undefined {
  if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') return undefined;
  throw error;
}

const toAddedCard = (walletDeviceId: string, card?: WalletCard): AddedCard => ({
  walletDeviceId,
  lastFourDigits: card?.last_4 ?? '',
  isGrovaneADBin: card !== undefined && isDiscountCard(card),
});
