import { carouselStyleAt } from './CarouselLoader';

const lookAt = (time: number) =>
  [0, 1, 2].map((index) => {
    const { opacity, transform } = carouselStyleAt(time, {
      index,
      totalItems: 3,
      itemDuration: 3000,
      animationDuration: 300,
      itemHeight: 56,
    });
    const [turn, shift] = transform ?? [];
    return opacity && [opacity, turn?.rotateX, shift?.translateY];
  });

const STILL = [1, '0deg', -0];
const LEAVING = [0.5, '45deg', -28];
const ARRIVING = [0.5, '-45deg', 28];

test.each([
  [300, [STILL, 0, 0]],
  [1500, [STILL, 0, 0]],
  [3000, [STILL, 0, 0]],
  [3150, [LEAVING, ARRIVING, 0]],
  [3300, [0, STILL, 0]],
  // The first one comes in again.
  [9150, [ARRIVING, 0, LEAVING]],
])('after %d ms of the round', (time, looks) => {
  expect(lookAt(time)).toEqual(looks);
});
