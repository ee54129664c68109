import type { Customer } from '../customers/Customer.ts';
import type { SandboxState } from './SandboxState.ts';

/** Data that a service keeps beside each state, made when it is first asked for. */
export function perState<T>(make: (state: SandboxState) => T): (state: SandboxState) => T {
  return remembered(make);
}

/** The same for each customer of a state. */
export function perCustomer<T>(make: (customer: Customer) => T): (customer: Customer) => T {
  return remembered(make);
}

function remembered<Owner extends object, T>(make: (owner: Owner) => T) {
  const kept = new WeakMap<Owner, { value: T }>();
  return (owner: Owner): T => {
    const entry = kept.get(owner) ?? { value: make(owner) };
    kept.set(owner, entry);
    return entry.value;
  };
}
