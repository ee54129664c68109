export const still = (value: number | number[]) => ({ a: 0, k: value });

/** The smallest animation that visibly plays: a disc that grows and shrinks once a second. */
export const pulse = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 30,
  w: 200,
  h: 200,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 30,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([100, 100, 0]),
        a: still([0, 0, 0]),
        s: {
          a: 1,
          k: [0, 15, 30].map((frame) => ({
            t: frame,
            s: frame === 15 ? [100, 100, 100] : [70, 70, 100],
            i: { x: [0.5], y: [1] },
            o: { x: [0.5], y: [0] },
          })),
        },
      },
      shapes: [
        { ty: 'el', p: still([0, 0]), s: still([160, 160]) },
        { ty: 'fl', c: still([0.2, 0.45, 0.95, 1]), o: still(100) },
      ],
    },
  ],
};
