import bitcoin from 'lucide/dist/esm/icons/bitcoin.mjs';
import coins from 'lucide/dist/esm/icons/coins.mjs';
import hexagon from 'lucide/dist/esm/icons/hexagon.mjs';
import { ethereumMark } from '../brandMarks';
import { drawing } from '../drawing';

export const CRYPTO_ICONS = {
  CryptoBitcoinLogo: drawing(bitcoin),
  CryptoCoinSet: drawing(coins),
  CryptoEthereumLogo: drawing(ethereumMark),
  CryptoGeneric: drawing(hexagon),
};
