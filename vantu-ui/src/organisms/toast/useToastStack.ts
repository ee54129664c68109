import { useState } from 'react';

const GAP = 8;

/** Knows how high each toast is, and so how far down the older ones stand. */
export function useToastStack(ids: string[]) {
  const [heights, setHeights] = useState<Record<string, number>>({});
  return {
    measure: (id: string, height: number) =>
      setHeights((current) => ({ ...current, [id]: height + GAP })),
    topOf: (id: string) =>
      ids.slice(ids.indexOf(id) + 1).reduce((top, newer) => top + (heights[newer] ?? 0), 0),
  };
}
