import type { IconName } from 'vantu-ui/icons/icons';

const COINS = new Map<string, { name: string; icon: IconName }>([
  ['BTC', { name: 'Bitcoin', icon: 'CryptoBitcoinLogo' }],
  ['ETH', { name: 'Ether', icon: 'CryptoEthereumLogo' }],
]);

export const getCurrencyName = (symbol: string): string => COINS.get(symbol)?.name ?? symbol;

export const getCryptoSymbolIconName = (symbol: string) => COINS.get(symbol)?.icon;

/** Of an order, or of what a banking transaction tells of its order. */
export const isCryptoRecurringBuy = (order?: { order_type?: string }): boolean =>
  order?.order_type === 'RECURRING';
