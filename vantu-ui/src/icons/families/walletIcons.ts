import { tamloTile } from '../brandMarks';
import { drawing } from '../drawing';

export const WALLET_ICONS = {
  WalletTamloLogoTile: drawing(tamloTile),
};
