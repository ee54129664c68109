import type {
  VantuToVantuTransferSource,
  VantuToVantuTransferType,
} from '@/domain/vantuToVantu/transferTypes';

/** Who is to be paid: a customer by user name, or a contact by phone number. */
export type VantuToVantuTransferRouteParams = {
  source?: VantuToVantuTransferSource;
  transferType?: VantuToVantuTransferType;
  action?: 'send' | 'request';
  username?: string;
  firstName?: string;
  lastName?: string;
  preferredName?: string;
  displayName?: string;
  /** As stored on the phone. */
  phoneNumber?: string;
  /** The sender shows that they know this stranger before money moves. */
  verifyRecipient?: boolean;
};

type SyncContactsParams = { completeExternalSendOnboarding: boolean };

/**
 * The screens for paying people; they stand in the stack "MoveMoney". Those named V2 are the newer
 * generation, which a flag of the customer's account turns on.
 */
export type VantuToVantuRoutes = {
  VantuToVantuLanding: undefined;
  VantuToVantuLandingV2: undefined;
  VantuToVantuOnboardingSyncContacts: undefined;
  VantuToVantuSyncContactsModal: SyncContactsParams;
  VantuToVantuSyncContactsModalV2: SyncContactsParams;
  VantuToVantuReadyToUse: undefined;
  VantuToVantuRecipientSearch: undefined;
  VantuToVantuScanQRCode: undefined;
  VantuToVantuLink: undefined;
  VantuToVantuTransfer: VantuToVantuTransferRouteParams;
  VantuToVantuTransferV2: VantuToVantuTransferRouteParams;
  VantuToVantuExitModal: { isOnboardingFlow?: boolean } | undefined;
};
