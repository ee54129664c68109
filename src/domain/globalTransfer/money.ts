import { formatAmount } from '@/core/format/currency';
import type { CurrencyAmount, GlobalTransferServiceOption } from './endpoints';

/** Many countries write their money with "$", so every amount names its currency. */
export const toMoneyText = ({ value, currency_code }: CurrencyAmount): string =>
  `${formatAmount(value, { decimals: 2 })} ${currency_code}`;

export const toRateText = (rate: number): string => formatAmount(rate, { decimals: 4 });

/** What the receiver gets of each dollar; the provider settles some rates only when it pays out. */
export const rateTextsOf = ({ receive_amount }: GlobalTransferServiceOption) => ({
  originCurrencyCode: 'USD',
  destinationCurrencyCode: receive_amount.amount.currency_code,
  fxRate: toRateText(receive_amount.fx_rate),
});
