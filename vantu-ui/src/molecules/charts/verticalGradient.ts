/** A fill that runs from the top of a shape to its bottom. */
export const verticalGradient = (colors: readonly string[], firstOffset = 0) => ({
  type: 'linear',
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: firstOffset, color: colors[0] },
    { offset: 1, color: colors[1] },
  ],
});
