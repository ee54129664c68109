import type { WalletDevice } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';

const WALLETS = { APPLE_PAY: 'Apple Pay', GOOGLE_PAY: 'Google Pay' };

const spentTokens = perCustomer(() => new Set<string>());

/**
 * The card behind what a phone's wallet gave. The wallet writes its token as
 * "<cents>:<unique part>"; it pays once, and only that amount.
 */
export function spendWalletToken(
  customer: Customer,
  { wallet, token, cents }: { wallet: keyof typeof WALLETS; token: string; cents: number },
): Pick<WalletDevice, 'info'> {
  const spent = spentTokens(customer);
  if (!token.startsWith(`${cents}:`) || spent.has(token)) throw typeError(422, 'INVALID_TOKEN');
  spent.add(token);
  return {
    info: { display_name: WALLETS[wallet], issuer: 'Fairway Bank', network: 'VISA', last4: '9021' },
  };
}
