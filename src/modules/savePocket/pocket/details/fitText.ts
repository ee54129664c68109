const SMALLEST_FONT_SIZE = 14;
/** Of the ring's inner width, what a text may take up. */
const MOST_WIDTH = 0.8;

type Fitting = { width: number; height: number; diameter: number; fontSize: number; most: number };

/** The font size at which a text that is laid out as given fits into a ring. */
export function fitFontSize({ width, height, diameter, fontSize, most }: Fitting): number {
  const target = diameter * MOST_WIDTH;
  const longer = Math.max(width, height);
  const shorter = Math.min(width, height);
  if (longer === 0 || (longer <= target && shorter >= target / 2)) return fontSize;
  const fitting = Math.max((fontSize * target) / longer, SMALLEST_FONT_SIZE);
  const next = Math.floor(Math.min(fitting, most));
  // Differences as small as that would go on for ever.
  return Math.abs(next - fontSize) > 1 ? next : fontSize;
}
