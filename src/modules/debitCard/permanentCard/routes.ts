import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MailACheckAddress } from '@/core/forms/address/addressShapes';

/** Replaces a temporary card by one that stays. */
export type ConfirmPermanentCardRoutes = {
  ConfirmPermanentCardAddress: undefined;
  ConfirmPermanentCardAddressSearch: undefined;
  ConfirmPermanentCardAddressManual: { address: MailACheckAddress };
  /** Tells that the temporary card runs out, or has. */
  TempCardExpirationStatus: { expired: boolean };
};

export type ConfirmPermanentCardStackRoutes = {
  ConfirmPermanentCard: NavigatorScreenParams<ConfirmPermanentCardRoutes> | undefined;
};
