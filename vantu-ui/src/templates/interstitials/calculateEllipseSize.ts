const REFERENCE_WIDTH = 358;

/** The glow of an offer card: wider than the card, it begins above it and shows its lower middle. */
export function calculateEllipseSize(cardWidth: number) {
  const scale = cardWidth / REFERENCE_WIDTH;
  const width = 662 * scale;
  const height = 626 * scale;
  const y = -179 * scale;
  return {
    width,
    height,
    x: (cardWidth - width) / 2,
    y,
    centerX: cardWidth / 2,
    centerY: y + height / 2,
  };
}
