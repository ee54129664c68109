import { animation, disc, GOLD, moving, polygon, sparkle, still } from './shapes.ts';

const grown = [100, 100, 100];

/** A bolt that jumps up; a boost that is on lights the sky behind it. */
export const boost = ({ isOn }: { isOn: boolean }) =>
  animation([200, 200], 45, [
    [
      {
        at: still([100, 100, 0]),
        scale: moving([0, [60, 60, 100]], [18, [112, 112, 100]], [30, grown]),
      },
      polygon(
        [
          [12, -66],
          [-38, 11],
          [-5, 11],
          [-13, 66],
          [38, -15],
          [5, -15],
        ],
        { across: 110, colors: GOLD },
      ),
    ],
    [
      { at: still([100, 100, 0]), opacity: moving([18, [0]], [36, [100]]) },
      sparkle(15, 0xf9e5c7, [52, -44]),
      sparkle(10, 0xbbe2a6, [-56, -30]),
      sparkle(9, 0xbbe2a6, [50, 46]),
    ],
    [
      { at: still([100, 100, 0]) },
      disc(150, isOn ? 0x3e6822 : 0x223a13),
      disc(290, isOn ? 0x5b8f38 : 0x15270a),
    ],
  ]);
