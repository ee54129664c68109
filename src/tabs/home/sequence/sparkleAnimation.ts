import { still } from 'vantu-ui/molecules/vectorAnimation';

export const SIDE = 32;

const LENGTH = 50;
const GREEN = [0.39, 0.85, 0.61, 1];
const EASE = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
/** Frames after its start, and its size then in percent. */
const POP = [
  [0, 0],
  [16, 120],
  [26, 100],
] as const;

type Sparkle = { x: number; y: number; radius: number; start: number };

const sparkle = ({ x, y, radius, start }: Sparkle) => ({
  ty: 4,
  ip: 0,
  op: LENGTH,
  st: 0,
  ks: {
    o: still(100),
    r: still(0),
    p: still([x, y, 0]),
    a: still([0, 0, 0]),
    s: { a: 1, k: POP.map(([t, size]) => ({ t: start + t, s: [size, size, 100], ...EASE })) },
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
    { ty: 'fl', c: still(GREEN), o: still(100), r: 1 },
  ],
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
