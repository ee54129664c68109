/*
 * Compares the complete CSS text for several gradient lines, all with the same two colors.
 */
import { cssGradient } from './cssGradient';

const colors = ['#000', '#FFF'];

// In the backwards case places count from the right edge, where the line starts, so the location
// 0.1 comes out as 10%, not 90%.
test.each([
  ['top to bottom', {}, 'linear-gradient(to bottom, #000 0%, #FFF 100%)'],
  [
    'part of the way across',
    { start: { x: 0.25, y: 0.5 }, end: { x: 0.75, y: 0.5 } },
    'linear-gradient(to right, #000 25%, #FFF 75%)',
  ],
  [
    'backwards',
    { start: { x: 1, y: 0 }, end: { x: 0, y: 0 }, locations: [0.1, 1] },
    'linear-gradient(to left, #000 10%, #FFF 100%)',
  ],
  [
    'corner to corner',
    { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
    'linear-gradient(to bottom right, #000 0%, #FFF 100%)',
  ],
  ['an angle', { useAngle: true, angle: 0 }, 'linear-gradient(0deg, #000 0%, #FFF 100%)'],
])('%s', (_, line, css) => {
  expect(cssGradient({ colors, ...line })).toBe(css);
});
