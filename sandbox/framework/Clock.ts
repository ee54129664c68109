/** A state's own time: runs with the machine's until a test sets it, then stands still until moved. */
export class Clock {
  #ahead = 0;
  #stoppedAt: number | undefined;
  #lookedBackTo: number | undefined;

  now(): number {
    return this.#lookedBackTo ?? this.#stoppedAt ?? Date.now() + this.#ahead;
  }

  stopAt(time: number) {
    this.#stoppedAt = time;
  }

  advance(ms: number) {
    if (this.#stoppedAt === undefined) this.#ahead += ms;
    else this.#stoppedAt += ms;
  }

  /** Does now what should have been done at an earlier time, as if it were that time. */
  catchUp(time: number, happen: () => void) {
    this.#lookedBackTo = time;
    try {
      happen();
    } finally {
      this.#lookedBackTo = undefined;
    }
  }
}
