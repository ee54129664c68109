import type { WalletDevice } from '@/domain/banking/endpoints';
import { isDebitCard } from './accountKinds';
import type { TransferAccount } from './TransferAccount';

/** In upper case, as are the issuers. */
export const allowedDebitCardNetworks: ReadonlySet<string> = new Set(['VISA', 'MASTERCARD']);
export const restrictedDebitCardIssuers: ReadonlySet<string> = new Set([
  'CRESSWELL COMMUNITY BANK',
]);

const infoOf = (account: TransferAccount): WalletDevice['info'] | undefined =>
  isDebitCard(account) ? account.account.info : undefined;

/** An unknown network is given the benefit of the doubt, as is an unknown issuer. */
export function isDebitCardNetworkUnsupported(account: TransferAccount): boolean {
  const { network, issuer } = infoOf(account) ?? {};
  return Boolean(network && issuer) && !allowedDebitCardNetworks.has(network?.toUpperCase() ?? '');
}
export function isDebitCardIssuerUnsupported(account: TransferAccount): boolean {
  const { network, issuer } = infoOf(account) ?? {};
  return Boolean(network && issuer) && restrictedDebitCardIssuers.has(issuer?.toUpperCase() ?? '');
}
export const isDebitCardUnsupported = (account: TransferAccount): boolean =>
  isDebitCardNetworkUnsupported(account) || isDebitCardIssuerUnsupported(account);

/** A card is good until the end of the month printed on it. */
export function isDebitCardExpired(account: TransferAccount): boolean {
  const { expiry_month, expiry_year } = infoOf(account) ?? {};
  if (!expiry_month || !expiry_year) return false;
  const fullYear = 2000 + (expiry_year % 100);
  return new Date(fullYear, expiry_month, 1) <= new Date();
}

const statusOf = (account: TransferAccount) =>
  isDebitCard(account) ? account.account.device_status.status : undefined;

export const isDebitAccountInUnavailableStatus = (account: TransferAccount): boolean =>
  statusOf(account) === 'UNAVAILABLE';
export const isDebitAccountInUpdatingStatus = (account: TransferAccount): boolean =>
  statusOf(account) === 'UPDATING';

/** Refuses only cards that can't be used now. */
export const filterUnsupportedDebitCard = ({ account }: { account: TransferAccount }): boolean =>
  !isDebitCard(account) ||
  (statusOf(account) === 'AVAILABLE' &&
    !isDebitCardExpired(account) &&
    !isDebitCardUnsupported(account));
