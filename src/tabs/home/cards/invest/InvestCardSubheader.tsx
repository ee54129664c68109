/*
 * Gives the shared market subheader the investment colours for gain and loss.
 */
import { type CardSubheaderProps, MarketCardSubheader } from '../MarketCardSubheader';

export const InvestCardSubheader = (props: CardSubheaderProps) => (
  <MarketCardSubheader
    {...props}
    gainColor="accentG"
    lossColor="accentE"
    testID="invest-performance-icon"
  />
);
