import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ApplicationAddress } from '@/core/profile/types';
import type { WalletCard } from '@/domain/wallet/endpoints';
import type { IntroAction } from '@/domain/wallet/useShowWalletFTUXIntroInterstitial';

/** A card of the wallet as its settings take it. */
export type CardSettingsParams = {
  cardId: string;
  /** Empty when the card has none. */
  issuer: string;
  imageUrl?: string;
  cardBrand?: string;
  cardDigitsText?: string;
  lastFour?: string;
  cardState: WalletCard['state'];
  cardProductToken?: string;
  billingAddressToken?: string;
  type?: string;
  creditCardType?: WalletCard['cc_card_type'];
};

/** What opens over the tabs. Any screen opens one with `navigate('Wallet', { screen, params })`. */
export type WalletRoutes = {
  AddCardScreen:
    | {
        /** Goes straight on to paying once the card is there. */
        shouldGoToScan?: boolean;
        /** As confirmed on the next screen; the home address until then. */
        billingAddress?: ApplicationAddress;
      }
    | undefined;
  /** Of the card that is being added. */
  AddCardBillingAddress: { address?: ApplicationAddress };
  CardSettings: CardSettingsParams;
  EditCardBillingAddress: {
    shouldBeDefaultCard: boolean;
    address: ApplicationAddress;
    cardId: string;
  };
  WalletTransactionDetails: { transactionId: string };
  WalletFTUXIntroInterstitial: { actionType: IntroAction };
  WalletOnlyFTUXScreen: undefined;
  WalletOnlyReferral: undefined;
  WelcomeBonusDetails: {
    /** Within a partner's checkout. */
    isEcom: boolean;
    fromDiscover?: boolean;
    /** Ends on the wallet, wherever the customer came from. */
    toWallet?: boolean;
  };
  WalletOffersInfoInterstitial: undefined;
  TamloApplicationDenied: undefined;
};

export type WalletStackRoutes = { Wallet: NavigatorScreenParams<WalletRoutes> | undefined };
