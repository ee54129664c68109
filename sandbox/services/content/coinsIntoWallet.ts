import {
  animation,
  disc,
  type Layer,
  moving,
  polygon,
  ring,
  slab,
  sparkle,
  still,
  stroke,
} from './shapes.ts';

const INK = 0x505297;
const LIGHT = 0xe3e6fe;
const LILAC = 0xb0b7ff;
const SHINE = [LIGHT, LILAC, 0x7f86e0];

const star = polygon(
  [
    [0, -17],
    [5, -6],
    [17, -5],
    [8, 3],
    [10, 15],
    [0, 9],
    [-10, 15],
    [-8, 3],
    [-17, -5],
    [-5, -6],
  ],
  INK,
);

const coin = (x: number, start: number, restsAt = 320): Layer => [
  { at: moving([start, [x, -40, 0]], [start + 45, [x, restsAt, 0]]) },
  star,
  ring(58, INK, 3, 45),
  disc(74, { across: 52, colors: SHINE }),
];

const seam = stroke(
  [
    [-110, -62],
    [110, -62],
  ],
  0x8f94e6,
  2,
);

/** Coins that drop into a wallet. */
export const coinsIntoWallet = animation([400, 500], 90, [
  [
    { at: still([200, 320, 0]) },
    disc(18, INK, [96, 0]),
    slab([84, 54], 27, { across: 60, colors: SHINE }, [104, 0]),
    seam,
    slab([264, 164], 26, { across: 190, colors: [0x7a80d6, INK, 0x3a3c74] }),
  ],
  coin(145, 0),
  coin(250, 20),
  // Whoever wants no motion sees the last frame, so one coin stays in sight.
  coin(195, 40, 214),
  [{ at: still([200, 270, 0]) }, slab([240, 120], 22, 0x2f3163)],
  [
    { at: still([200, 220, 0]) },
    sparkle(18, LIGHT, [112, -62]),
    sparkle(12, LILAC, [-118, -34]),
    sparkle(10, LILAC, [-70, -92]),
  ],
  [{ at: still([200, 250, 0]) }, disc(340, 0x2a2b52, [0, 10]), slab([400, 500], 0, 0x1a1b36)],
]);
