import { getLoopLottie } from './dotsAnimation';
import { changeSVGColor } from './vectorAnimation';

test('repaints every dot and leaves the original as it was', () => {
  const original = getLoopLottie();
  const blue = changeSVGColor(original, '#0000FF');
  const paint = (animation: typeof original) =>
    animation.layers.map((layer) => layer.shapes[1].c.k);
  expect(paint(blue)).toEqual(Array(3).fill([0, 0, 1, 1]));
  expect(paint(original)).toEqual(Array(3).fill([1, 1, 1, 1]));
  expect(blue.layers[1].ks).toEqual(original.layers[1].ks);
});
