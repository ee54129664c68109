import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import type { ApplicationAddress } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import type { AppDispatch } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WalletCard } from './endpoints';
import { haldenWalletApi, useAddWalletCardMutation } from './haldenWalletApi';

/** A partner's checkout has another name for the same. */
type CardBody = Partial<Record<'billing_address' | 'address', ApplicationAddress>>;

/** Gives a function that sends the card that was typed through the vault, and resolves with its id. */
export function useAddWalletCard() {
  const { submit } = useVgsSubmitData({ service: 'HALDEN' });
  const [add] = useAddWalletCardMutation();
  return async (body: CardBody): Promise<string> => {
    const session = await getSession();
    // No card data leaves the device for somebody who isn't signed in.
    if (!session) throw new Error('There is no session to add a card with');
    const { accessToken } = session.token;
    const send = () => submit(VGSEndpointPaths.WALLET_V1, accessToken, { role: 'BOTH', ...body });
    return add({ submit: send }).unwrap();
  };
}

const SETTLED = ['ACTIVE', 'REMOVED'];
const MOST_READS = 10;

/**
 * Waits until it's decided whether a new card can pay; nothing if that takes too long. The wallet shows
 * meanwhile that it's being set up.
 */
export async function awaitWalletCard(
  dispatch: AppDispatch,
  card_id: string,
  /** Gets why the last read failed, if it did. */
  onLate?: (error: unknown) => void,
): Promise<WalletCard | undefined> {
  const { getWalletCard } = haldenWalletApi.endpoints;
  const anew = { forceRefetch: true, subscribe: false };
  let lastError: unknown;
  for (let read = 0; read < MOST_READS; read += 1) {
    // A card that was taken just now may not be found yet.
    const { data, error } = await dispatch(getWalletCard.initiate({ card_id }, anew));
    if (data && SETTLED.includes(data.state)) return data;
    lastError = error;
    await delay(3 * ONE_SEC_IN_MS);
  }
  onLate?.(lastError);
  return undefined;
}
