import { still } from './pulse.ts';

/** Values at frames, each eased into the next. */
const moving = (...steps: [frame: number, value: number[]][]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({ t, s, i: { x: 0.7, y: 0.6 }, o: { x: 0.5, y: 0 } })),
});

const FRAMES = 90;

const rgb = (hex: number) => [hex >> 16, (hex >> 8) & 255, hex & 255, 255].map((v) => v / 255);
const filled = (shape: object, color: number) => ({
  ty: 'gr',
  it: [
    shape,
    { ty: 'fl', c: still(rgb(color)), o: still(100) },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), o: still(100) },
  ],
});
const disc = (size: number, color: number, at = [0, 0]) =>
  filled({ ty: 'el', p: still(at), s: still([size, size]) }, color);
const slab = (size: number[], radius: number, color: number, at = [0, 0]) =>
  filled({ ty: 'rc', p: still(at), s: still(size), r: still(radius) }, color);

const layer = (p: object, ...shapes: object[]) => ({
  ty: 4,
  ip: 0,
  op: FRAMES,
  st: 0,
  ks: { o: still(100), r: still(0), p, a: still([0, 0, 0]), s: still([100, 100, 100]) },
  shapes,
});

const coin = (x: number, start: number, restsAt = 350) =>
  layer(
    moving([start, [x, -40, 0]], [start + 45, [x, restsAt, 0]]),
    slab([8, 26], 4, 0xffe9a8),
    disc(46, 0xe9a91f),
    disc(60, 0xffcf4d),
  );

/** Coins that drop into a wallet. What comes first lies on top. */
export const coinsIntoWallet = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: 400,
  h: 500,
  layers: [
    layer(
      still([200, 345, 0]),
      disc(18, 0xffcf4d, [92, 0]),
      slab([84, 54], 27, 0x1d4fd7, [102, 0]),
      slab([260, 160], 24, 0x3d7bff),
    ),
    coin(150, 0),
    coin(245, 20),
    // Whoever wants no motion sees the last frame, so one coin stays in sight.
    coin(195, 40, 250),
    layer(still([200, 300, 0]), slab([236, 120], 20, 0x1d4fd7)),
    layer(still([200, 250, 0]), disc(340, 0x16295a, [0, 50]), slab([400, 500], 0, 0x0f1c3f)),
  ],
};
