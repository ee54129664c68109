import { isDebitCard, isLinkedAccount, isPocketAccount } from './accountKinds';
import type { TransferAccount } from './TransferAccount';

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

type Transfer = {
  fromAccount?: TransferAccount;
  toAccount?: TransferAccount;
  /** What a device wallet pays with; the card then stands where the money goes. */
  mobilePayPaymentData?: unknown;
};

/** Nothing for accounts between which no money can move. */
export function getTransferType(transfer: Transfer): TransferType | undefined {
  const { fromAccount, toAccount, mobilePayPaymentData } = transfer;
  if (isPocketAccount(toAccount)) {
    if (isPocketAccount(fromAccount)) return 'pocket-to-pocket';
    if (isLinkedAccount(fromAccount)) return 'external-to-pocket';
    if (isDebitCard(fromAccount)) return 'debit-card-to-pocket';
  }
  if (isPocketAccount(fromAccount) && isLinkedAccount(toAccount)) return 'pocket-to-external';
  if (isDebitCard(toAccount)) {
    if (mobilePayPaymentData) return 'debit-card-to-pocket';
    if (isPocketAccount(fromAccount)) return 'pocket-to-debit-card';
  }
  return undefined;
}

export function getTransferTypeAndThrowError(transfer: Transfer): TransferType {
  const type = getTransferType(transfer);
  if (!type) throw new Error('No money can be moved between these accounts');
  return type;
}

export function getTransferTypeFlags(fromAccount?: TransferAccount, toAccount?: TransferAccount) {
  const type = getTransferType({ fromAccount, toAccount });
  const isExternalToPocketTransfer = type === 'external-to-pocket';
  const isPocketToExternalTransfer = type === 'pocket-to-external';
  return {
    isExternalTransfer: isExternalToPocketTransfer || isPocketToExternalTransfer,
    isPocketToPocketTransfer: type === 'pocket-to-pocket',
    isExternalToPocketTransfer,
    isPocketToExternalTransfer,
  };
}

/** Of a transfer into a pocket; accounts that only pay loans count as what they are like. */
export function getPocketTransferTypeFromAccount(fromAccount: TransferAccount): TransferType {
  if (fromAccount.isPocketAccount) return 'pocket-to-pocket';
  return fromAccount.isLinkedAccount ? 'external-to-pocket' : 'debit-card-to-pocket';
}
