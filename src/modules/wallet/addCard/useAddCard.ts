import { useState } from 'react';
import { useVgsSubmitDataLegacy } from '@/core/cardData/useVgsSubmitDataLegacy';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { haldenWalletApi } from '@/domain/wallet/haldenWalletApi';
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
  const dispatch = useAppDispatch();
  const { submitVgs } = useVgsSubmitDataLegacy('HALDEN');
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
    const card = await waitForCard(dispatch, sent.walletDeviceId);
    return { added: toAddedCard(sent.walletDeviceId, card) };
  };

  const add = async (billingAddress: ApplicationAddress): Promise<Outcome> => {
    setIsAdding(true);
    try {
      return await submit(billingAddress);
    } catch (error) {
      logger.error('Failed to add new card to wallet: ', { error });
      return {};
    } finally {
      setIsAdding(false);
    }
  };
  return { add, isAdding };
}

const MOST_READS = 10;

/**
 * Once the card is found it joins the wallet's others, also if the customer has left the screen. One
 * that is late is added all the same; the wallet's own screen waits on.
 */
async function waitForCard(
  dispatch: AppDispatch,
  card_id: string,
): Promise<WalletCard | undefined> {
  const { getWalletCard } = haldenWalletApi.endpoints;
  const options = { forceRefetch: true, subscribe: false };
  for (let read = 0; read < MOST_READS; read += 1) {
    const { data } = await dispatch(getWalletCard.initiate({ card_id }, options));
    if (data) return data;
    await delay(ONE_SEC_IN_MS);
  }
  return undefined;
}

const toAddedCard = (walletDeviceId: string, card?: WalletCard): AddedCard => ({
  walletDeviceId,
  lastFourDigits: card?.last_4 ?? '',
  isGrovaneADBin: card !== undefined && isDiscountCard(card),
});
