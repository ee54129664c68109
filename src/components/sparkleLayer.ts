import { still } from 'vantu-ui/molecules/vectorAnimation';

const EASE = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

export type Sparkle = {
  x: number;
  y: number;
  radius: number;
  /** The frame in which it begins to grow. */
  start: number;
};

type SparkleLook = {
  /** Red, green, blue and how much of it, each from 0 to 1. */
  color: number[];
  /** Frames after its start, and its size then in percent. */
  sizes: readonly (readonly [frame: number, percent: number])[];
  /** How many frames the animation has. */
  length: number;
};

/** Makes a layer of a vector animation: a star with four points that grows, or comes and goes. */
export const sparkleLayer =
  ({ color, sizes, length }: SparkleLook) =>
  ({ x, y, radius, start }: Sparkle) => ({
    ty: 4,
    ip: 0,
    op: length,
    st: 0,
    ks: {
      o: still(100),
      r: still(0),
      p: still([x, y, 0]),
      a: still([0, 0, 0]),
      s: { a: 1, k: sizes.map(([t, size]) => ({ t: start + t, s: [size, size, 100], ...EASE })) },
    },
    shapes: [
      {
        ty: 'sr',
        sy: 1,
        d: 1,
        pt: still(4),
        p: still([0, 0]),
        r: still(0),
        or: still(radius),
        ir: still(radius * 0.36),
        os: still(0),
        is: still(0),
      },
      { ty: 'fl', c: still(color), o: still(100), r: 1 },
    ],
  });
