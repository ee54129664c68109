import { readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_CARDS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { addCardThroughVault, type VaultSubmission } from '@/core/cardData/sendThroughVault';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingCardsApi } from '../bankingCardsApi';
import { bankingWalletDevicesApi } from '../bankingWalletDevicesApi';
import { CardState } from '../debitCards';

type Typed = { submit: VaultSubmission };

/** Cards whose number is typed, and goes to the bank by the vault. Each gives the new card's id. */
export const typedCardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Makes a card bought in a store one of the account's, which then can have a PIN. */
    linkRetailCard: build.mutation<string, Typed>({
      queryFn: ({ submit }, api) =>
        addCardThroughVault(
          {
            touches: [
              BANKING_CARDS_CACHE_TAG,
              HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
              // The money on the card moves to the account.
              BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
            ],
            async readIds(store) {
              const userId = selectUserId(store.getState());
              const { getBankingCards } = bankingCardsApi.endpoints;
              const cards = await readNow(store, getBankingCards, { userId });
              return cards
                .filter(({ state }) => state === CardState.Active)
                .map(({ card_id }) => card_id);
            },
          },
          api,
          submit,
        ),
    }),
    /** Saves a card of another bank, which that may still have to allow. */
    addDebitCard: build.mutation<string, Typed>({
      queryFn: ({ submit }, api) =>
        addCardThroughVault(
          {
            touches: [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG],
            async readIds(store) {
              const userId = selectUserId(store.getState());
              const { getBankingWalletDevicesSources } = bankingWalletDevicesApi.endpoints;
              const args = { userId, oneTimeUse: 'false' as const };
              const devices = await readNow(store, getBankingWalletDevicesSources, args);
              return devices.map(({ device_id }) => device_id);
            },
          },
          api,
          submit,
        ),
    }),
  }),
});

export const { useLinkRetailCardMutation, useAddDebitCardMutation } = typedCardCommands;
