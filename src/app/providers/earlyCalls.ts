type Operation = (...values: unknown[]) => unknown;

/** Stands in for a service that isn't there yet, and makes the calls it got once the real one is. */
export function earlyCalls<Service extends object>(silent: Service) {
  const calls: ((real: Service) => void)[] = [];

  const keep = ([name, answer]: [string, Operation]) => {
    const operation: Operation = (...values) => {
      calls.push((real) => (Reflect.get(real, name) as Operation)(...values));
      return answer(...values);
    };
    return [name, operation];
  };

  return {
    service: Object.fromEntries(Object.entries(silent).map(keep)) as Service,
    makeOn(real: Service) {
      for (const call of calls.splice(0)) call(real);
    },
  };
}
