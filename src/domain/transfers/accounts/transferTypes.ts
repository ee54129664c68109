const TRANSFER_TYPES = [
  'pocket-to-pocket',
  /** To an account at another bank, which takes days. */
  'pocket-to-external',
  'external-to-pocket',
  'debit-card-to-pocket',
  'pocket-to-debit-card',
] as const;
export type TransferType = (typeof TRANSFER_TYPES)[number];

export const isTransferType = (value: unknown): value is TransferType =>
  TRANSFER_TYPES.some((type) => type === value);

const isOneOf =
  (...types: TransferType[]) =>
  (type?: TransferType): boolean =>
    type !== undefined && types.includes(type);

export const isExternalToPocketTransfer = isOneOf('external-to-pocket');
export const isDebitCardToPocketTransfer = isOneOf('debit-card-to-pocket');
export const isPocketToDebitCardTransfer = isOneOf('pocket-to-debit-card');
export const isInstantTransfer = isOneOf('debit-card-to-pocket', 'pocket-to-debit-card');

export const isInboundTransfer = isOneOf('external-to-pocket', 'debit-card-to-pocket');
export const isAddMoneyTransferType = isInboundTransfer;
export const isOutboundTransfer = isOneOf('pocket-to-external', 'pocket-to-debit-card');
export const isTransferMoneyTransferType = isOneOf(
  'pocket-to-pocket',
  'pocket-to-external',
  'pocket-to-debit-card',
);

/** Where a person who is sent money was picked. */
export const VANTU_TO_VANTU_TRANSFER_SOURCE = {
  QRCode: 'QRCode',
  LocalFilter: 'LocalFilter',
  GlobalSearch: 'GlobalSearch',
} as const;
export type VantuToVantuTransferSource = keyof typeof VANTU_TO_VANTU_TRANSFER_SOURCE;
