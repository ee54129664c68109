export interface GradientPoint {
  x: number;
  y: number;
}

export interface LinearGradient {
  colors: readonly string[];
  /** Where each colour stands on the line, from 0 to 1; evenly spread without them. */
  locations?: readonly number[];
  /** The line's ends, both sides of the box measured from 0 to 1; from top to bottom without them. */
  start?: GradientPoint;
  end?: GradientPoint;
  /** Lets the line follow `angle`, in degrees clockwise from straight up, instead of its ends. */
  useAngle?: boolean;
  angle?: number;
}

export function cssGradient(gradient: LinearGradient): string {
  const {
    colors,
    locations,
    start = { x: 0.5, y: 0 },
    end = { x: 0.5, y: 1 },
    useAngle,
    angle = 45,
  } = gradient;
  const across = Math.sign(end.x - start.x);
  const down = Math.sign(end.y - start.y);
  const vertical = down > 0 ? ' bottom' : down < 0 ? ' top' : '';
  const horizontal = across > 0 ? ' right' : across < 0 ? ' left' : '';

  const sides = Math.abs(across) + Math.abs(down) || 1;
  const along = ({ x, y }: GradientPoint) => (reach(x, across) + reach(y, down)) / sides;
  const [from, to] = useAngle ? [0, 1] : [along(start), along(end)];
  const stops = colors.map((color, index) => {
    const location = locations?.[index] ?? index / Math.max(1, colors.length - 1);
    return `${color} ${percent(from + (to - from) * location)}`;
  });
  const direction = useAngle ? `${angle}deg` : `to${vertical}${horizontal}`;
  return `linear-gradient(${direction}, ${stops.join(', ')})`;
}

const percent = (share: number) => `${Number((share * 100).toFixed(2))}%`;

/** How far along a side a point lies for a line that runs up the side, down it, or across it. */
const reach = (point: number, direction: number) =>
  direction > 0 ? point : direction < 0 ? 1 - point : 0;
