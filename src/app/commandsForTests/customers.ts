import { readNow } from '@/core/api/baseQuery/commands';
import { bankingLinkedAccountsApi } from '@/domain/banking/bankingLinkedAccountsApi';
import { bankingWalletDevicesApi } from '@/domain/banking/bankingWalletDevicesApi';
import { type Customer, store } from './harness';

export const CARLOS = { phone: '+12125550101', userId: 'user-2125550101' };
export const EVELYN = { phone: '+12125550102', userId: 'user-2125550102' };

export const mailing_address = {
  address1: '218 Maple Street',
  address2: '',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};

export const checkingOf = ({ userId }: Customer) => `pocket-checking-${userId}`;
/** One of Evelyn's. */
export const pocket = (name: string) => ({ pocket_id: `pocket-${name}-${EVELYN.userId}` });

export const cardsOutside = ({ userId }: Customer) =>
  readNow(store, bankingWalletDevicesApi.endpoints.getBankingWalletDevicesSources, {
    userId,
    oneTimeUse: 'false',
  });
export const cardOutside = async (customer: Customer) => {
  const cards = await cardsOutside(customer);
  return cards.find(({ device_status }) => device_status.status === 'AVAILABLE')?.device_id ?? '';
};

export const banksOutside = ({ userId }: Customer) =>
  readNow(store, bankingLinkedAccountsApi.endpoints.getBankingLinkedAccounts, {
    userId,
    nameWithoutLastFour: true,
  });
export const bankOutside = async (customer: Customer) => {
  const banks = await banksOutside(customer);
  return banks.find(({ status }) => status === 'ACTIVE')?.linked_account_id ?? '';
};
