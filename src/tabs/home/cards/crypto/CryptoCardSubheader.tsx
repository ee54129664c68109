import { type CardSubheaderProps, MarketCardSubheader } from '../MarketCardSubheader';

export const CryptoCardSubheader = (props: CardSubheaderProps) => (
  <MarketCardSubheader
    {...props}
    gainColor="green"
    lossColor="red"
    testID="crypto-performance-icon"
  />
);
