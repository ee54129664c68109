import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoOrder } from './endpoints';
import './strings';

const COINS = new Map<string, { name: string; icon: IconName }>([
  ['BTC', { name: 'Bitcoin', icon: 'CryptoBitcoinLogo' }],
  ['ETH', { name: 'Ether', icon: 'CryptoEthereumLogo' }],
]);

export const getCurrencyName = (symbol: string): string => COINS.get(symbol)?.name ?? symbol;

export const getCryptoSymbolIconName = (symbol: string) => COINS.get(symbol)?.icon;

/** Of an order, or of what a banking transaction tells of its order. */
export const isCryptoRecurringBuy = (order?: { order_type?: string }): boolean =>
  order?.order_type === 'RECURRING';

/** Which coin an order is about, and what it did with it. */
export function describeCryptoOrder({ source, destination }: CryptoOrder) {
  const isBuy = destination.type === 'CRYPTOCURRENCY';
  const coin = (isBuy ? destination : source).currency;
  const label = templateTs1(isBuy ? 'cryptoTransactionBuyLabel' : 'cryptoTransactionSellLabel', {
    currencyName: getCurrencyName(coin),
  });
  return { isBuy, coin, label };
}

/** The latest first; those of one coin, if there is one. */
export const orderHistory = (orders: CryptoOrder[] = [], symbol?: string): CryptoOrder[] =>
  orders
    .filter((order) => !symbol || describeCryptoOrder(order).coin === symbol)
    .sort((one, other) => Date.parse(other.created_at) - Date.parse(one.created_at));
