/**
 * What an error was, in one word or a few: its kind, status and code. What it says stays out, for a
 * message or a reply's body may hold names, addresses, tax ids or tokens.
 */
export function describeError(error: unknown): string {
  const { name, status, code, type, data } = Object(error) as Partial<Record<string, unknown>>;
  const words = [
    isKind(name) && name,
    ...[status, code, type, Object(data).type].filter(isCode),
  ].filter(Boolean);
  return [...new Set(words)].join(' ') || `unknown ${typeof error}`;
}

const isKind = (name: unknown) => typeof name === 'string' && /^\w*(Error|Exception)$/.test(name);

const isCode = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && /^[A-Za-z_-]{1,60}$/.test(value));
