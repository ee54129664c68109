import type { Clock } from './Clock.ts';

export type SettleAfter = { afterReads?: number; afterMs?: number };

type Change<T> = { apply: (value: T) => T; readsLeft: number; dueAt: number };

/** A value whose changes readers see only after some reads or some time, as in a real back end. */
export class Settling<T> {
  #value: T;
  #clock: Clock;
  #changes: Change<T>[] = [];

  constructor(clock: Clock, value: T) {
    this.#clock = clock;
    this.#value = value;
  }

  /** What a reader sees now. Counts as one read. */
  read(): T {
    this.#settle();
    for (const change of this.#changes) change.readsLeft -= 1;
    return this.#value;
  }

  /** The same without counting as a read. */
  peek(): T {
    this.#settle();
    return this.#value;
  }

  change(apply: (value: T) => T, { afterReads = 0, afterMs = 0 }: SettleAfter = {}) {
    this.#changes.push({ apply, readsLeft: afterReads, dueAt: this.#clock.now() + afterMs });
    this.#settle();
  }

  #settle() {
    const now = this.#clock.now();
    const isDue = (change: Change<T>) => change.readsLeft <= 0 && change.dueAt <= now;
    for (const change of this.#changes.filter(isDue)) this.#value = change.apply(this.#value);
    this.#changes = this.#changes.filter((change) => !isDue(change));
  }
}
