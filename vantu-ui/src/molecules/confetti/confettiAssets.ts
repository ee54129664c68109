import { PRIMITIVES as color } from '../../theme/primitives';
import { channels, still } from '../vectorAnimation';

const PAGE = { width: 412, height: 915 };
const FRAMES = { perSecond: 60, total: 240 };
const PIECES = 80;
const MARGIN = 20;

const steady = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const move = (from: number[], to: number[], start: number, end: number) => ({
  a: 1,
  k: [
    { t: start, s: from, ...steady },
    { t: end, s: to },
  ],
});

/** A number between 0 and 1 that looks random and is the same each time. */
const scatter = (piece: number, trait: number) => {
  const value = Math.sin(piece * 127.1 + trait * 311.7) * 43758.5453;
  return value - Math.floor(value);
};

function makePiece(index: number, color: string) {
  const start = Math.round(scatter(index, 1) * 90);
  const end = start + 90 + Math.round(scatter(index, 2) * 60);
  const x = scatter(index, 3) * PAGE.width;
  const drift = (scatter(index, 4) - 0.5) * 160;
  const size = 6 + scatter(index, 5) * 6;
  const turn = (scatter(index, 6) - 0.5) * 1440;
  const shape =
    index % 3 === 0
      ? { ty: 'el', p: still([0, 0]), s: still([size, size]) }
      : { ty: 'rc', p: still([0, 0]), s: still([size, size * 1.8]), r: still(1) };
  return {
    ty: 4,
    ind: index + 1,
    ddd: 0,
    sr: 1,
    bm: 0,
    ip: start,
    op: end,
    st: 0,
    ks: {
      o: still(100),
      r: move([0], [turn], start, end),
      p: move([x, -MARGIN, 0], [x + drift, PAGE.height + MARGIN, 0], start, end),
      a: still([0, 0, 0]),
      // Paper that tumbles shows now its face, now its edge.
      s: {
        a: 1,
        k: [0, 1, 2, 3, 4].map((step) => ({
          t: start + ((end - start) * step) / 4,
          s: [step % 2 === 0 ? 100 : 15, 100, 100],
          ...steady,
        })),
      },
    },
    shapes: [shape, { ty: 'fl', c: still([...channels(color), 1]), o: still(100), r: 1 }],
  };
}

/** A vector animation of paper in these colours that rains down the page once. */
const makeConfetti = (colors: readonly string[]) => ({
  v: '5.7.4',
  nm: 'confetti',
  ddd: 0,
  fr: FRAMES.perSecond,
  ip: 0,
  op: FRAMES.total,
  w: PAGE.width,
  h: PAGE.height,
  assets: [],
  layers: Array.from({ length: PIECES }, (_, index) =>
    makePiece(index, colors[index % colors.length] ?? '#FFFFFF'),
  ),
});

const {
  azure,
  green,
  lime,
  mint,
  mintLight,
  orange,
  pink,
  purple,
  purpleLight,
  red,
  slate,
  violet,
  white,
  yellow,
} = color;

/** By colour, what rains down at a celebration. */
export const CONFETTI_ASSET = {
  azure: makeConfetti([azure, color.azureLight, color.azureXLight]),
  green: makeConfetti([green, lime, mintLight]),
  multi: makeConfetti([azure, green, yellow, orange, pink, purple]),
  orange: makeConfetti([orange, yellow, white]),
  pink: makeConfetti([pink, purpleLight, white]),
  purple: makeConfetti([purple, purpleLight, violet]),
  red: makeConfetti([red, pink, white]),
  slate: makeConfetti([slate, color.gray200, white]),
  teal: makeConfetti([mint, mintLight, white]),
  violet: makeConfetti([violet, color.indigoLight, white]),
  yellow: makeConfetti([yellow, orange, white]),
};

export type ConfettiType = keyof typeof CONFETTI_ASSET;
