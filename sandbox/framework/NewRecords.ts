import type { Clock } from './Clock.ts';
import { Settling } from './Settling.ts';

/** Records that are made, and that the next reading of their list doesn't have yet. */
export class NewRecords<T> {
  #unlisted: Settling<T[]>;

  constructor(clock: Clock) {
    this.#unlisted = new Settling<T[]>(clock, []);
  }

  add(record: T) {
    this.#unlisted.change((records) => [...records, record]);
    this.#unlisted.change((records) => records.filter((each) => each !== record), {
      afterReads: 1,
    });
  }

  /** What the list shows now. Counts as one reading. */
  leaveOut(records: T[]): T[] {
    const unlisted = this.#unlisted.read();
    return records.filter((each) => !unlisted.includes(each));
  }
}
