import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ShapesView } from 'vantu-ui/icons/ShapesView';
import type { Shapes } from 'vantu-ui/icons/shapes';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { CARD_MARGIN_SHARE } from 'vantu-ui/molecules/paymentCards/useCardDimensions';

export interface CardArtProps {
  width: number;
  height: number;
}

/** Every card is drawn on a sheet of this size, and then made to fit. */
const SHEET = { width: 358, height: 226 };
/** Small pictures have small corners. */
const CORNER_SHARE = 16 / 343;

interface Line {
  shapes: Shapes;
  color: string;
  strokeWidth?: number;
  /** From 0, lines only, to 1. */
  fillOpacity?: number;
  opacity?: number;
}

interface CardArtworkProps extends CardArtProps {
  /** From the upper left to the lower right. */
  background: readonly string[];
  /** From the back to the front. */
  layers: readonly Line[];
  children?: ReactNode;
}

/** A drawn payment card. What it shows is told beside it, so that nobody hears it twice. */
export function CardArtwork({ width, height, background, layers, children }: CardArtworkProps) {
  return (
    <GradientBox
      colors={background}
      useAngle
      angle={125}
      width={width}
      height={height}
      borderRadius={Math.min(16, width * CORNER_SHARE)}
      overflow="hidden"
      aria-hidden
    >
      {layers.map(({ opacity, strokeWidth = 0, fillOpacity = 0, ...line }) => (
        <Box key={JSON.stringify(line)} style={StyleSheet.absoluteFill} opacity={opacity}>
          <ShapesView
            {...line}
            width={width}
            height={height}
            viewBox={`0 0 ${SHEET.width} ${SHEET.height}`}
            strokeWidth={strokeWidth}
            fillOpacity={fillOpacity}
          />
        </Box>
      ))}
      {children}
    </GradientBox>
  );
}

/** Long enough to leave the sheet on both sides. */
const SQUIGGLE: Shapes = [
  [
    'path',
    { d: 'M-20 196C52 92 104 84 118 140s-52 70-50 4S178 18 224 92s72 92 108 24 10-96 60-92' },
  ],
];

export const squiggle = (color: string, opacity = 1): Line => ({
  shapes: SQUIGGLE,
  color,
  strokeWidth: 26,
  opacity,
});

const MARGIN = CARD_MARGIN_SHARE * SHEET.width;
const CHIP: Shapes = [['rect', { x: MARGIN, y: 84, width: 44, height: 34, rx: 7 }]];
const CHIP_CONTACTS: Shapes = [
  ['path', { d: `M${MARGIN} 96h13v10h-13m44-10h-13v10h13m-31-22v34m18-34v34` }],
];

export const chip: readonly Line[] = [
  { shapes: CHIP, color: '#E9D9A6', fillOpacity: 1 },
  { shapes: CHIP_CONTACTS, color: '#8C7A42', strokeWidth: 1.5 },
];

const STRIPE: Shapes = [['rect', { x: -2, y: 22, width: 362, height: 40 }]];

export const magneticStripe = (color: string): Line => ({
  shapes: STRIPE,
  color,
  fillOpacity: 1,
});
