type Operation = (...values: unknown[]) => unknown;

/**
 * Stands in for a service that isn't there yet, and makes the calls it got once the real one is.
 * Whoever still holds it then reaches the real one.
 */
export function earlyCalls<Service extends object>(silent: Service) {
  const calls: ((real: Service) => void)[] = [];
  let current: Service | undefined;

  const standIn = ([name, answer]: [string, Operation]) => {
    const operation: Operation = (...values) => {
      const call = (real: Service) => (Reflect.get(real, name) as Operation)(...values);
      if (current) return call(current);
      calls.push(call);
      return answer(...values);
    };
    return [name, operation];
  };

  return {
    service: Object.fromEntries(Object.entries(silent).map(standIn)) as Service,
    makeOn(real: Service) {
      current = real;
      for (const call of calls.splice(0)) call(real);
    },
  };
}
