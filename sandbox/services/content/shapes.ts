/* What the animations are made of. Of shapes and layers alike, the first lies on top. */

export const still = (value: unknown) => ({ a: 0, k: value });

/** Values at frames, each eased into the next. */
export const moving = (...steps: [frame: number, value: number[]][]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({ t, s, i: { x: 0.7, y: 0.6 }, o: { x: 0.5, y: 0 } })),
});

type Point = [x: number, y: number];
/** From the upper left to the lower right of a shape this wide, through its colours. */
type Shine = { across: number; colors: number[] };
type Paint = number | Shine;

export const GOLD = [0xf9e5c7, 0xefb146, 0xc9851a];

const rgb = (hex: number) => [hex >> 16, (hex >> 8) & 255, hex & 255].map((v) => v / 255);

function paintOf(paint: Paint) {
  if (typeof paint === 'number') return { ty: 'fl', c: still([...rgb(paint), 1]), o: still(100) };
  const { across, colors } = paint;
  const stops = colors.flatMap((color, index) => [index / (colors.length - 1), ...rgb(color)]);
  return {
    ty: 'gf',
    t: 1,
    r: 1,
    o: still(100),
    s: still([-across / 2, -across / 2]),
    e: still([across / 2, across / 2]),
    g: { p: colors.length, k: still(stops) },
  };
}

/** A shape and its colour. */
const part = (shape: object, paint: object, at: number[] = [0, 0]) => ({
  ty: 'gr',
  it: [
    shape,
    paint,
    { ty: 'tr', p: still(at), a: still([0, 0]), s: still([100, 100]), o: still(100) },
  ],
});

const circle = (size: number) => ({ ty: 'el', p: still([0, 0]), s: still([size, size]) });

export const disc = (size: number, paint: Paint, at?: Point) =>
  part(circle(size), paintOf(paint), at);

export const slab = (size: Point, radius: number, paint: Paint, at?: Point) =>
  part({ ty: 'rc', p: still([0, 0]), s: still(size), r: still(radius) }, paintOf(paint), at);

const line = (color: number, width: number, opacity = 100) => ({
  ty: 'st',
  c: still([...rgb(color), 1]),
  o: still(opacity),
  w: still(width),
  lc: 2,
  lj: 2,
});

export const ring = (size: number, color: number, width: number, opacity: number) =>
  part(circle(size), line(color, width, opacity));

/** Where a line bends, the ways in and out of its points. */
type Bends = { in: Point[]; out: Point[] };

function path(points: Point[], isClosed: boolean, bends?: Bends) {
  const straight = points.map(() => [0, 0]);
  const { in: i, out: o } = bends ?? { in: straight, out: straight };
  return { ty: 'sh', ks: still({ c: isClosed, v: points, i, o }) };
}

export const polygon = (points: Point[], paint: Paint) => part(path(points, true), paintOf(paint));

export const stroke = (points: Point[], color: number, width: number, bends?: Bends) =>
  part(path(points, false, bends), line(color, width));

/** A small star of light. */
export function sparkle(radius: number, color: number, at: Point) {
  const points: Point[] = [
    [0, -radius],
    [radius, 0],
    [0, radius],
    [-radius, 0],
  ];
  const inwards = points.map(([x, y]): Point => [(-2 / 3) * x, (-2 / 3) * y]);
  return part(path(points, true, { in: inwards, out: inwards }), paintOf(color), at);
}

type Motion = { at: object; scale?: object; opacity?: object };

export type Layer = [motion: Motion, ...shapes: object[]];

export const animation = (size: Point, frames: number, layers: Layer[]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: size[0],
  h: size[1],
  layers: layers.map(([{ at, scale, opacity }, ...shapes]) => ({
    ty: 4,
    ip: 0,
    op: frames,
    st: 0,
    ks: {
      o: opacity ?? still(100),
      r: still(0),
      p: at,
      a: still([0, 0, 0]),
      s: scale ?? still([100, 100, 100]),
    },
    shapes,
  })),
});
