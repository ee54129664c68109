import type { AddressErrors } from './addressValidationConfig';

/** The errors that a dialog shows, for a component that keeps its identity while they change. */
export function createShownErrors() {
  let errors: AddressErrors | undefined;
  const listeners = new Set<() => void>();
  const show = (next: AddressErrors | undefined) => {
    errors = next;
    for (const listener of listeners) listener();
  };
  return {
    show,
    hide: () => show(undefined),
    read: () => errors,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type ShownErrors = ReturnType<typeof createShownErrors>;
