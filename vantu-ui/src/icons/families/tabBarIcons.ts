import compass from 'lucide/dist/esm/icons/compass.mjs';
import house from 'lucide/dist/esm/icons/house.mjs';
import userRound from 'lucide/dist/esm/icons/user-round.mjs';
import userRoundPlus from 'lucide/dist/esm/icons/user-round-plus.mjs';
import wallet from 'lucide/dist/esm/icons/wallet.mjs';
import walletCards from 'lucide/dist/esm/icons/wallet-cards.mjs';
import { drawing, tinted } from '../drawing';
import type { Shapes } from '../shapes';

/** The wallet's lines are open, so the tint needs a body of its own. */
const filledWallet: Shapes = [
  ['path', { d: 'M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H5z', stroke: 'none' }],
  ...wallet.map(([name, line]) => [name, { ...line, fill: 'none' }] as const),
];

export const TAB_BAR_ICONS = {
  TabBarAccountActive: tinted(walletCards),
  TabBarAccountnactive: drawing(walletCards),
  TabBarDiscoverActive: tinted(compass),
  TabBarDiscoverInactive: drawing(compass),
  TabBarHomeActive: tinted(house),
  TabBarHomeInactive: drawing(house),
  TabBarProfileActive: tinted(userRound),
  TabBarProfileInactive: drawing(userRound),
  TabBarProfilePlusActive: tinted(userRoundPlus),
  TabBarProfilePlusInactive: drawing(userRoundPlus),
  TabBarWalletActive: tinted(filledWallet),
  TabBarWalletInactive: drawing(wallet),
};
