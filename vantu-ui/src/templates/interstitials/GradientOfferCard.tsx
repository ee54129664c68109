/*
 * Draws an offer as a centred stack of texts, with an optional picture on top, over a border line
 * and a glow in the product's colour. Layout runs first: the card's measured size goes into state
 * and from there to the absolutely placed background, which therefore needs a second render to
 * show up. The glow's radius and centre are computed from the measured width, so it grows and
 * shrinks with the card.
 */
import { type ReactNode, useState } from 'react';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { GradientBox } from '../../molecules/GradientBox';
import { useProductColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';

const HEADER_CARD_HEIGHT = 216;
const ICON_CARD_HEIGHT = 356;
const HEADER_SIZE = 48;

export interface GradientOfferCardProps {
  /** A large word or figure above the title. */
  header?: string;
  /** A picture in the header's place; the card is taller then. */
  icon?: ReactNode;
  eyebrow?: string;
  title: string;
  description?: string;
  product?: ProductName;
  testID?: string;
}

/** One benefit on a glowing card. */
export function GradientOfferCard(props: GradientOfferCardProps) {
  const { header, icon, eyebrow, title, description, product = 'Brand', testID } = props;
  // An icon decides the height even if a header is given as well; both are drawn then, the icon
  // first.
  const minHeight = icon ? ICON_CARD_HEIGHT : HEADER_CARD_HEIGHT;
  // Width 0 keeps the background invisible until onLayout reports the real size. The background is
  // absolute and can't change that size, so storing it doesn't set off another round of layout.
  const [size, setSize] = useState({ width: 0, height: minHeight });
  const { themeColorKey } = useProductColor({ product, variant: 'Primary' });
  return (
    <Box
      minHeight={minHeight}
      borderRadius={16}
      paddingHorizontal="xxl"
      paddingVertical="l"
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
      testID={testID}
    >
      <BaseGradientOfferCardBackground {...size} product={product} />
      {icon ? <Box marginBottom="l">{icon}</Box> : null}
      {header ? (
        <Text
          variant="title-xxl-bold-corvel"
          fontSize={HEADER_SIZE}
          lineHeight={HEADER_SIZE}
          textAlign="center"
          marginBottom="s"
          testID={`${testID}-text`}
        >
          {header}
        </Text>
      ) : null}
      {eyebrow ? (
        <Text
          variant="body-xs-bold"
          textTransform="uppercase"
          color={themeColorKey}
          textAlign="center"
          marginBottom="tiny"
          testID={`${testID}-eyebrow`}
        >
          {eyebrow}
        </Text>
      ) : null}
      <Text
        variant={header ? 'title-m-bold-corvel' : 'title-l-bold-corvel'}
        textAlign="center"
        testID={`${testID}-title`}
      >
        {title}
      </Text>
      {description ? (
        <Text
          variant="title-xs-regular"
          color="contentSecondary"
          textAlign="center"
          marginTop="xs"
          testID={`${testID}-description`}
        >
          {description}
        </Text>
      ) : null}
    </Box>
  );
}

const RADIUS = 16;
/**
 * Taken off the outer radius for the inner box, 16 - 1 = 15, so that both curves run parallel.
 */
const BORDER = 1;

interface BaseGradientOfferCardBackgroundProps {
  width: number;
  height: number;
  product?: ProductName;
}

/** A fine line that is brightest in its middle, around a glow from above. */
function BaseGradientOfferCardBackground(props: BaseGradientOfferCardBackgroundProps) {
  const { width, height, product = 'Brand' } = props;
  const { value = '' } = useProductColor({ product, variant: 'Primary' });
  const glow = calculateEllipseSize(width);
  // Alpha is appended as two hex digits, so the colour has to come as #RRGGBB: 00 is fully clear,
  // and the 33 used below is 51 of 255, a fifth.
  const backgroundImage = `radial-gradient(circle ${glow.height / 2}px at ${glow.centerX}px ${glow.centerY}px, ${value}, ${value}00)`;
  // Shared by the wrapper, the line and the glow, so that their edges and rounded corners
  // coincide.
  const box = {
    position: 'absolute',
    top: 0,
    left: 0,
    width,
    height,
    borderRadius: RADIUS,
  } as const;
  // Order matters: the gradient fills the box, the inner box covers all of it but the padding, and
  // the glow lies over both.
  return (
    <Box {...box} aria-hidden pointerEvents="none">
      <GradientBox
        {...box}
        colors={[`${value}33`, value, `${value}33`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        padding="_xxtiny"
      >
        <Box flex={1} borderRadius={RADIUS - BORDER} backgroundColor="backgroundPrimary" />
      </GradientBox>
      <Box {...box} opacity={0.3} style={{ backgroundImage }} />
    </Box>
  );
}

const REFERENCE_WIDTH = 358;

/** The glow of an offer card: wider than the card, it begins above it and shows its lower middle. */
export function calculateEllipseSize(cardWidth: number) {
  const scale = cardWidth / REFERENCE_WIDTH;
  const width = 662 * scale;
  const height = 626 * scale;
  const y = -179 * scale;
  // At a card width of 358 the scale is 1: x = (358 - 662) / 2 = -152, centerX = 179 and centerY =
  // -179 + 313 = 134. At 716 each of these doubles.
  return {
    width,
    height,
    x: (cardWidth - width) / 2,
    y,
    centerX: cardWidth / 2,
    centerY: y + height / 2,
  };
}
