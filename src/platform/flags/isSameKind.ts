/** Whether a served value can stand where the default stands. A default of nothing takes anything. */
export function isSameKind<T>(value: unknown, defaultValue: T): value is T {
  if (value === undefined || value === null) return false;
  if (defaultValue === undefined || defaultValue === null) return true;
  return (
    typeof value === typeof defaultValue && Array.isArray(value) === Array.isArray(defaultValue)
  );
}
