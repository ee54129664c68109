import compass from 'lucide/dist/esm/icons/compass.mjs';
import house from 'lucide/dist/esm/icons/house.mjs';
import userRound from 'lucide/dist/esm/icons/user-round.mjs';
import userRoundPlus from 'lucide/dist/esm/icons/user-round-plus.mjs';
import wallet from 'lucide/dist/esm/icons/wallet.mjs';
import walletCards from 'lucide/dist/esm/icons/wallet-cards.mjs';
import { drawing, tinted } from '../drawing';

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
  TabBarWalletActive: tinted(wallet),
  TabBarWalletInactive: drawing(wallet),
};
