/*
 * Builds Lottie animations in code: three white dots side by side, each a layer that runs the same
 * scale steps a little later than the one before. `threeDots` sets the canvas and the length, and
 * the exported functions supply the steps.
 */
import type { AnimationObject } from 'lottie-react-native';
import { still } from './vectorAnimation';

const FRAMES_PER_SECOND = 60;
const DOT = 12;
/**
 * Also the width of each dot's cell: the canvas is 3 × 20 = 60 wide, with dot centres at 10, 30
 * and 50.
 */
const HEIGHT = 20;
/**
 * Frames by which a dot trails its left neighbour. The last one is 16 late, so its final step in
 * the start animation falls on 18 + 16 = 34, the full length; a longer stagger would need a longer
 * animation.
 */
const STAGGER = 8;

interface Step {
  frame: number;
  /** The dot's size in percent. */
  scale: number;
}

/**
 * Bezier handles that are flat at both ends, so a change of size starts and stops gently.
 */
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

const dot = (position: number, length: number, steps: Step[]) => ({
  ty: 4,
  ip: 0,
  op: length,
  st: 0,
  ks: {
    o: still(100),
    r: still(0),
    p: still([HEIGHT * (position + 0.5), HEIGHT / 2, 0]),
    a: still([0, 0, 0]),
    s: {
      a: 1,
      k: steps.map(({ frame, scale }) => ({
        t: frame + position * STAGGER,
        s: [scale, scale, 100],
        ...ease,
      })),
    },
  },
  shapes: [
    { ty: 'el', p: still([0, 0]), s: still([DOT, DOT]) },
    { ty: 'fl', c: still([1, 1, 1, 1]), o: still(100), r: 1 },
  ],
});

const threeDots = (length: number, steps: Step[]): AnimationObject => ({
  v: '5.7.4',
  fr: FRAMES_PER_SECOND,
  ip: 0,
  op: length,
  w: HEIGHT * 3,
  h: HEIGHT,
  assets: [],
  layers: [0, 1, 2].map((position) => dot(position, length, steps)),
});

/** The dots come up one after another. */
export const getStartLottie = () =>
  threeDots(34, [
    { frame: 0, scale: 0 },
    { frame: 18, scale: 100 },
  ]);

/** The dots shrink and grow in turn. */
export const getLoopLottie = () =>
  threeDots(60, [
    { frame: 0, scale: 100 },
    { frame: 20, scale: 50 },
    { frame: 40, scale: 100 },
  ]);
