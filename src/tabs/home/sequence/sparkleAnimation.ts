/*
 * Composes a 32 by 32 Lottie animation of 50 frames at 60 a second, about 0.83 seconds, by passing
 * three positions through one shared layer builder.
 */
import { sparkleLayer } from '@/components/sparkleLayer';

export const SIDE = 32;

const LENGTH = 50;

const sparkle = sparkleLayer({
  color: [0.39, 0.85, 0.61, 1],
  sizes: [
    [0, 0],
    [16, 120],
    [26, 100],
  ],
  length: LENGTH,
});

/** Three sparkles pop up and stay. */
export const sparkleAnimation = {
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: LENGTH,
  w: SIDE,
  h: SIDE,
  assets: [],
  layers: [
    { x: 13, y: 17, radius: 11, start: 0 },
    { x: 25, y: 7, radius: 5, start: 10 },
    { x: 26, y: 26, radius: 4, start: 18 },
  ].map(sparkle),
};
