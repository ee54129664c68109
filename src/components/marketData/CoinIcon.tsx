import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { getCryptoSymbolIconName } from '@/domain/crypto/cryptoOrders';

interface CoinIconProps {
  symbol: string;
  wellTestID?: string;
  iconTestID?: string;
}

/** The sign of a coin; nothing for one that has none. */
export function CoinIcon({
  symbol,
  wellTestID = 'crypto-icon-circle-well',
  iconTestID = 'crypto-generic-currency-icon',
}: CoinIconProps) {
  const icon = getCryptoSymbolIconName(symbol);
  if (!icon) return null;
  return (
    <CircleWell color="productCryptoPrimary" testID={wellTestID}>
      <VANTUIcon name={icon} size="l" color="productCryptoExtraDark" testID={iconTestID} />
    </CircleWell>
  );
}
