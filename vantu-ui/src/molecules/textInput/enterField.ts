interface Field {
  focus: () => void;
}

/** A phone's screen reader begins at the page's top by itself. */
export const enterField = (field: Field) => field.focus();

export function afterPaint(run: () => void): () => void {
  run();
  return () => {};
}
