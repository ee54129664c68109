import type { Clock } from './Clock.ts';

/** Whoever reads a second time sees the change, however soon that is. */
const LATEST_MS = 1000;

/** What a service tells of something: as back ends follow a moment later, the next reading is as before a change. */
export class LateReading<T> {
  #clock: Clock;
  #before?: { value: T; until: number };

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  /** Whoever is about to change something hands over what it is now. */
  hold(now: T) {
    const value = structuredClone(this.#peek(now));
    this.#before = { value, until: this.#clock.now() + LATEST_MS };
  }

  read(now: T): T {
    const value = this.#peek(now);
    this.#before = undefined;
    return value;
  }

  #peek(now: T): T {
    return this.#before && this.#clock.now() < this.#before.until ? this.#before.value : now;
  }
}
