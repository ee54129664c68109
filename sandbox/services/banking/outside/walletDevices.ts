import type { WalletDevice } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { NewRecords } from '../../../framework/NewRecords.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';

type Info = WalletDevice['info'];

const card = (
  id: string,
  info: Info,
  status: WalletDevice['device_status']['status'] = 'AVAILABLE',
): WalletDevice => ({
  device_id: `wallet_device-${id}`,
  device_type: 'DEBIT',
  info: { verifier: 'CHECKOUT', expiry_month: 8, expiry_year: 2031, ...info },
  device_status: { status },
});

const fairway = card('fairway', {
  issuer: 'Fairway Bank',
  last4: '4417',
  display_name: 'Fairway debit card',
  network: 'VISA',
});

const WITH_FAIRWAY = [
  'checking only',
  'trades crypto',
  'new to crypto',
  'invests',
  'new to investing',
  'phone plan without money',
  'out of money',
];

const walletDevicesOf = perCustomer(({ situation, clock }): WalletDevice[] => {
  if (situation === 'things have ended') {
    const expiry_year = new Date(clock.now()).getFullYear() - 1;
    return [card('fairway', { ...fairway.info, expiry_year })];
  }
  if (situation === 'two of each') {
    return [fairway, card('second-fairway', { ...fairway.info, last4: '2208' })];
  }
  if (WITH_FAIRWAY.includes(situation)) return [fairway];
  if (situation !== 'everything') return [];
  return [
    fairway,
    card('dunmore', {
      issuer: 'Dunmore Credit Union',
      last4: '0862',
      display_name: 'Dunmore debit card',
      network: 'MASTERCARD',
    }),
    card('cresswell', {
      issuer: 'Cresswell Community Bank',
      last4: '7730',
      display_name: 'Cresswell debit card',
      network: 'VISA',
    }),
  ];
});

/** A new one takes a moment to get on the list. */
const newDevicesOf = perCustomer(({ clock }) => new NewRecords<WalletDevice>(clock, 2));
/** New ones, which the first look still finds being set up. */
const unsettled = new WeakSet<WalletDevice>();
/** The list goes on telling of them. */
const removedDevicesOf = perCustomer((): WalletDevice[] => []);

/** For the service that takes card numbers in. */
export function addWalletDevice(customer: Customer, id: string, last4: string): WalletDevice {
  const info = { issuer: 'Fairway Bank', last4, display_name: 'Debit card', network: 'VISA' };
  const device = { ...card('new', info), device_id: id };
  walletDevicesOf(customer).push(device);
  newDevicesOf(customer).add(device);
  unsettled.add(device);
  return device;
}

export function removeWalletDevice(customer: Customer, id: string) {
  const devices = walletDevicesOf(customer);
  const device = findCard(customer, id);
  devices.splice(devices.indexOf(device), 1);
  removedDevicesOf(customer).push(withStatus(device, 'REMOVED'));
}

const withStatus = (
  device: WalletDevice,
  status: WalletDevice['device_status']['status'],
): WalletDevice => ({ ...device, device_status: { status } });

export const usableCardsOf = (customer: Customer) =>
  walletDevicesOf(customer).filter(({ device_status }) => device_status.status === 'AVAILABLE');

export function requireUsableCard(customer: Customer, id: string): WalletDevice {
  const device = findCard(customer, id);
  if (device.device_status.status !== 'AVAILABLE') throw typeError(422, 'CARD_UNAVAILABLE');
  return device;
}

export function findCard(customer: Customer, id: string | undefined): WalletDevice {
  const device = walletDevicesOf(customer).find(({ device_id }) => device_id === id);
  if (!device) throw notFound('WALLET_DEVICE_NOT_FOUND');
  return device;
}

export const toPaymentCard = ({ info }: Pick<WalletDevice, 'info'>) => ({
  issuer: info.issuer,
  network_name: info.network,
  last4: info.last4,
});

export const walletDevicesMayLack = [
  'info.issuer',
  'info.last4',
  'info.display_name',
  'info.network',
];

export const walletDeviceRoutes: Route[] = [
  get<WalletDevice[]>('/wallet-devices/sources', ({ customer }) => [
    ...removedDevicesOf(customer),
    ...newDevicesOf(customer).leaveOut(walletDevicesOf(customer)),
  ]),
  get<WalletDevice>('/wallet-devices/:deviceId', ({ customer, params }) => {
    const device = findCard(customer, params.deviceId);
    return unsettled.delete(device) ? withStatus(device, 'UPDATING') : device;
  }),
];
