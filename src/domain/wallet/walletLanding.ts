import type { Landing } from '@/core/navigation/landOn';

/** The wallet's tab. */
export const WALLET_LANDING: Landing = {
  name: 'Landing',
  params: { screen: 'WalletTab', params: { screen: 'WalletLanding' } },
};
