import { randomUUID } from 'node:crypto';
import type { Clock } from './Clock.ts';

/** Things that a token nobody can guess stands for, for a while. */
export class Tickets<T> {
  #clock: Clock;
  #lifeMs: number;
  #held = new Map<string, { value: T; expiresAt: number }>();

  constructor(clock: Clock, lifeMs: number) {
    this.#clock = clock;
    this.#lifeMs = lifeMs;
  }

  issue(value: T): string {
    const token = randomUUID();
    this.#held.set(token, { value, expiresAt: this.#clock.now() + this.#lifeMs });
    return token;
  }

  read(token = ''): T | undefined {
    const ticket = this.#held.get(token);
    return ticket && ticket.expiresAt > this.#clock.now() ? ticket.value : undefined;
  }

  spend(token: string) {
    this.#held.delete(token);
  }
}
