import type { Customer } from '../customers/Customer.ts';
import { makeCustomers } from '../customers/makeCustomers.ts';
import type { RememberedReply } from './answer.ts';
import { Clock } from './Clock.ts';
import type { Fault } from './faults.ts';
import type { RecordedRequest } from './recordedRequest.ts';

/** Everything one developer or one test sees: nothing is shared between two states. */
export class SandboxState {
  clock = new Clock();
  customers: Customer[] = makeCustomers(this.clock);
  faults: Fault[] = [];
  requests: RecordedRequest[] = [];
  rememberedReplies = new Map<string, RememberedReply>();
}

const DEFAULT_SESSION = 'default';
const IDLE_MS = 30 * 60 * 1000;

/** One state per session name; those that tests left behind are dropped after a while. */
export class States {
  #kept = new Map<string, { state: SandboxState; usedAt: number }>();
  #sweeper = setInterval(() => this.#dropIdle(), IDLE_MS / 10).unref();

  of(session = DEFAULT_SESSION): SandboxState {
    const kept = this.#kept.get(session) ?? { state: new SandboxState(), usedAt: 0 };
    kept.usedAt = Date.now();
    this.#kept.set(session, kept);
    return kept.state;
  }

  reset(session = DEFAULT_SESSION) {
    this.#kept.delete(session);
  }

  close() {
    clearInterval(this.#sweeper);
  }

  #dropIdle() {
    const oldest = Date.now() - IDLE_MS;
    for (const [session, { usedAt }] of this.#kept) {
      if (session !== DEFAULT_SESSION && usedAt < oldest) this.#kept.delete(session);
    }
  }
}
