import { animation, disc, type Layer, moving, slab, still } from './shapes.ts';

const coin = (x: number, start: number, restsAt = 350): Layer => [
  { at: moving([start, [x, -40, 0]], [start + 45, [x, restsAt, 0]]) },
  slab([8, 26], 4, 0xffe9a8),
  disc(46, 0xe9a91f),
  disc(60, 0xffcf4d),
];

/** Coins that drop into a wallet. */
export const coinsIntoWallet = animation([400, 500], 90, [
  [
    { at: still([200, 345, 0]) },
    disc(18, 0xffcf4d, [92, 0]),
    slab([84, 54], 27, 0x1d4fd7, [102, 0]),
    slab([260, 160], 24, 0x3d7bff),
  ],
  coin(150, 0),
  coin(245, 20),
  // Whoever wants no motion sees the last frame, so one coin stays in sight.
  coin(195, 40, 250),
  [{ at: still([200, 300, 0]) }, slab([236, 120], 20, 0x1d4fd7)],
  [{ at: still([200, 250, 0]) }, disc(340, 0x16295a, [0, 50]), slab([400, 500], 0, 0x0f1c3f)],
]);
