/** A property of a vector animation that doesn't move. */
export const still = (k: unknown) => ({ a: 0, k });

/** Red, green and blue of a colour value, from 0 to 1 as vector animations have them. */
export const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255);

/** The same vector animation with all its lines and fills in one colour. */
export const changeSVGColor = <Animation>(animation: Animation, color: string): Animation =>
  repaint(animation, [...channels(color), 1]) as Animation;

function repaint(node: unknown, paint: number[]): unknown {
  if (Array.isArray(node)) return node.map((entry) => repaint(entry, paint));
  if (typeof node !== 'object' || node === null) return node;
  const copy = Object.fromEntries(
    Object.entries(node).map(([name, value]) => [name, repaint(value, paint)]),
  );
  return isPainted(node) ? { ...copy, c: still(paint) } : copy;
}

interface Fill {
  ty: 'fl' | 'st';
  c: { k: unknown };
}

const isPainted = (node: object): node is Fill =>
  'ty' in node && (node.ty === 'fl' || node.ty === 'st') && 'c' in node;
