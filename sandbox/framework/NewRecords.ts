import type { Clock } from './Clock.ts';
import { Settling } from './Settling.ts';

/** Records that are made, and that the next readings of their list don't have yet. */
export class NewRecords<T> {
  #unlisted: Settling<T[]>;
  #readings: number;

  constructor(clock: Clock, readings = 1) {
    this.#readings = readings;
    this.#unlisted = new Settling<T[]>(clock, []);
  }

  add(record: T) {
    this.#unlisted.change((records) => [...records, record]);
    this.#unlisted.change((records) => records.filter((each) => each !== record), {
      afterReads: this.#readings,
    });
  }

  /** What the list shows now. Counts as one reading. */
  leaveOut(records: T[]): T[] {
    const unlisted = this.#unlisted.read();
    return records.filter((each) => !unlisted.includes(each));
  }
}
