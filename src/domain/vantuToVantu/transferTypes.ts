export const VANTU_TO_VANTU_NOTE_MAX_LENGTH = 100;

/** Whether the money goes to someone who uses the app, or to a phone number. */
export const VANTU_TO_VANTU_TRANSFER_TYPE = {
  InternalSend: 'INTERNAL_SEND',
  ExternalSend: 'EXTERNAL_SEND',
} as const;
export type VantuToVantuTransferType =
  (typeof VANTU_TO_VANTU_TRANSFER_TYPE)[keyof typeof VANTU_TO_VANTU_TRANSFER_TYPE];

/** Where a person who is sent money was picked. */
export const VANTU_TO_VANTU_TRANSFER_SOURCE = {
  QRCode: 'QRCode',
  LocalFilter: 'LocalFilter',
  GlobalSearch: 'GlobalSearch',
} as const;
export type VantuToVantuTransferSource = keyof typeof VANTU_TO_VANTU_TRANSFER_SOURCE;
