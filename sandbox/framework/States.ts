import { SandboxState } from './SandboxState.ts';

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
