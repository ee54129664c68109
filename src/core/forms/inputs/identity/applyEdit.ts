interface Edit {
  /** What the field showed, and what its text became. */
  shown: string;
  edited: string;
  /** What the shown text stands for, sign by sign. */
  value: string;
}

/** Makes the change of a text that hides some of its digits in the text behind it. */
export function applyEdit({ shown, edited, value }: Edit): string {
  let start = 0;
  while (start < edited.length && shown[start] === edited[start]) start += 1;
  const longestEnd = Math.min(shown.length, edited.length) - start;
  let end = 0;
  while (end < longestEnd && shown.at(-1 - end) === edited.at(-1 - end)) end += 1;
  return (
    value.slice(0, start) +
    edited.slice(start, edited.length - end) +
    value.slice(value.length - end)
  );
}
