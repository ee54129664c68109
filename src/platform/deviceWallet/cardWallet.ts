/** What the phone says of one card; it can be added in the last case only. */
export type CardNativeWalletStatus =
  'MISSING_CONFIGURATION' | 'UNSUPPORTED_DEVICE' | 'CARD_ALREADY_EXISTS' | 'CARD_DOESNT_EXIST';

export type CardWalletStatusRequest = {
  cardId: string;
  cardLastFour: string;
  /** The access token. */
  token: string;
  testEnv: boolean;
};

export type CardWalletStatusReply = {
  status: CardNativeWalletStatus;
  /** Android only, and not on every phone. */
  hardwareId?: string;
};

/** What the phone's wallet needs to take a card. */
export interface AddToWalletViewProps {
  testEnv: boolean;
  cardDetails: { cardId: string; name: string; lastFour: string; description: string };
  token: string;
  address: {
    address1: string;
    address2: string;
    city: string;
    state: string;
    country: string;
    postalCode: string;
  };
  phoneNumber: string;
  /** "Cancelled" is the customer's own choice; without an error the card is in the wallet. */
  onComplete: (result: { error?: string }) => void;
  /** Plays the wallet in builds without one. */
  standInAddress?: string;
}

/** The stand-in at the address given plays the wallet; without one there is none. */
export async function askPlayedWallet(
  { cardId }: CardWalletStatusRequest,
  standInAddress?: string,
): Promise<CardWalletStatusReply> {
  if (!standInAddress) return { status: 'UNSUPPORTED_DEVICE' };
  const reply = await fetch(`${standInAddress}/cards/${encodeURIComponent(cardId)}`);
  return reply.json();
}
