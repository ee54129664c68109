type Falsy = false | 0 | '' | null | undefined;

/** Drops the entries of a list that were left out by a condition. */
export const isTruthy = <Value>(value: Value): value is Exclude<Value, Falsy> => Boolean(value);
