import { still } from 'vantu-ui/molecules/vectorAnimation';

const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };

/** A small animation of a disc that grows and shrinks. */
export const pulseAnimation = {
  v: '5.7.4',
  fr: 30,
  ip: 0,
  op: 60,
  w: 64,
  h: 64,
  assets: [],
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([32, 32, 0]),
        a: still([0, 0, 0]),
        s: {
          a: 1,
          k: [
            { t: 0, s: [40, 40, 100], ...ease },
            { t: 30, s: [100, 100, 100], ...ease },
            { t: 60, s: [40, 40, 100] },
          ],
        },
      },
      shapes: [
        { ty: 'el', p: still([0, 0]), s: still([48, 48]) },
        { ty: 'fl', c: still([0.28, 0.78, 1, 1]), o: still(100), r: 1 },
      ],
    },
  ],
};
