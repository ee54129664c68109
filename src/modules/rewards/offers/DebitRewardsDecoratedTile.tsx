import type { ComponentType, ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { OfferTile } from './OfferTile';

interface DebitRewardsDecoratedTileProps {
  /** What the merchant gives back. */
  detail: string;
  logoUrl: string;
  merchantName: string;
  note?: string;
  backgroundColor?: ColorKey;
  analytics: AnalyticsPair;
  buttonAnalytics?: AnalyticsPair;
  /** Lies over the tile's edge. */
  TileDecoration: ComponentType;
  testID: string;
}

/** Shows what a debit card earns at a merchant, to whoever may not have one yet. */
export const DebitRewardsDecoratedTile = (props: DebitRewardsDecoratedTileProps) => (
  <ImageOverlay SVG={props.TileDecoration} offset={{ x: -39, y: 50 }} marginTop="l">
    <OfferTile
      offerTitle={props.merchantName}
      offerLogo={props.logoUrl}
      offerDetails={props.detail}
      offerNote={props.note ?? ''}
      width={176}
      height={166}
      backgroundColor={props.backgroundColor}
      analytics={props.analytics}
      buttonAnalytics={props.buttonAnalytics}
      testID={props.testID}
    />
  </ImageOverlay>
);

type ImageOverlayProps = BoxProps & {
  SVG: ComponentType;
  offset: { x: number; y: number };
  children: ReactNode;
};

/** Draws something over its child, where a press goes through it. */
const ImageOverlay = ({ SVG, offset, children, ...spacing }: ImageOverlayProps) => (
  <Box {...spacing}>
    {children}
    <Box position="absolute" left={offset.x} top={offset.y} pointerEvents="none" aria-hidden>
      <SVG />
    </Box>
  </Box>
);
