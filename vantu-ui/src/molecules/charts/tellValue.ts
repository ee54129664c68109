interface ValueFormatters {
  /** Writes the round numbers along the axis. */
  formatter?: (value: number) => string;
  spokenFormatter?: (value: number) => string;
}

const SPOKEN_DIGITS = 3;

/** Says a value in full if the chart knows how, else about as exactly as its axis does. */
export function tellValue(value: number | string, axis: ValueFormatters) {
  const exact = Number(value);
  return (
    axis.spokenFormatter?.(exact) ??
    axis.formatter?.(Number(exact.toPrecision(SPOKEN_DIGITS))) ??
    String(value)
  );
}
