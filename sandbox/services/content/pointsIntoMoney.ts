import {
  animation,
  disc,
  GOLD,
  moving,
  polygon,
  ring,
  slab,
  sparkle,
  still,
  stroke,
} from './shapes.ts';

const INK = 0x452e01;
const GREEN = [0xdbefd1, 0x96d273, 0x5b8f38];

const star = polygon(
  [
    [0, -42],
    [13, -15],
    [42, -12],
    [20, 8],
    [26, 37],
    [0, 23],
    [-26, 37],
    [-20, 8],
    [-42, -12],
    [-13, -15],
  ],
  0x223a13,
);

const dollar = [
  stroke(
    [
      [22, -22],
      [-8, -22],
      [-8, 0],
      [8, 0],
      [8, 22],
      [-22, 22],
    ],
    INK,
    10,
    {
      in: [
        [0, 0],
        [0, 0],
        [-15, 0],
        [0, 0],
        [15, 0],
        [0, 0],
      ],
      out: [
        [0, 0],
        [-15, 0],
        [0, 0],
        [15, 0],
        [0, 0],
        [0, 0],
      ],
    },
  ),
  stroke(
    [
      [0, -36],
      [0, 36],
    ],
    INK,
    10,
  ),
];

const coin = (colors: number[], ...face: object[]) => [
  ...face,
  ring(142, INK, 4, 30),
  disc(184, { across: 130, colors }),
];

const pile = (x: number, heights: number, colors: number[]) =>
  Array.from({ length: heights }, (_, index) =>
    slab([116, 30], 15, { across: 80, colors }, [x + (index % 2 ? 5 : -3), -34 * index]),
  ).reverse();

const wide = [100, 100, 100];
const edgeOn = [0, 100, 100];
const center = still([200, 195, 0]);

/** A coin with a star that turns, and is a dollar from then on. */
export const pointsIntoMoney = animation([400, 500], 120, [
  [{ at: center, scale: moving([0, edgeOn], [45, edgeOn], [60, wide]) }, ...coin(GOLD, ...dollar)],
  [{ at: center, scale: moving([30, wide], [45, edgeOn]) }, ...coin(GREEN, star)],
  [
    { at: still([200, 200, 0]) },
    sparkle(22, 0xf9e5c7, [118, -96]),
    sparkle(14, 0x96d273, [-128, -70]),
    sparkle(11, 0xefb146, [134, 44]),
  ],
  [{ at: still([200, 420, 0]) }, ...pile(-66, 2, GREEN), ...pile(66, 3, GOLD)],
  [{ at: still([200, 250, 0]) }, disc(340, 0x223a13, [0, -40]), slab([400, 500], 0, 0x15270a)],
]);
