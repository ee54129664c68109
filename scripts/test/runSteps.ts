import { makeRun, type Run } from '../support/run.ts';
import { UserError } from '../support/UserError.ts';

export type Step = {
  name: string;
  /** Steps whose result this one uses. */
  after?: string[];
  /** How many processor cores it keeps busy. */
  cores: number;
  /** Whether its output is worth reading when all went well, too. */
  showsOutput?: boolean;
  work: (run: Run) => Promise<unknown>;
};

type Surroundings = {
  cores: number;
  print: (text: string) => void;
  stop: AbortSignal;
};

/**
 * Runs steps side by side as far as the cores go, each after those it builds on, and prints how
 * each one went. Gives the names of those that failed or could not run.
 */
export async function runSteps(steps: Step[], surroundings: Surroundings): Promise<string[]> {
  const { cores, print, stop } = surroundings;
  const waiting = new Set(steps);
  const running = new Map<Step, Promise<void>>();
  const passed = new Set<string>();
  const failed = new Set<string>();

  const busyCores = () => [...running.keys()].reduce((sum, step) => sum + step.cores, 0);
  const fits = (step: Step) => running.size === 0 || busyCores() + step.cores <= cores;

  while (waiting.size > 0 || running.size > 0) {
    for (const step of waiting) {
      const { name, after = [] } = step;
      if (stop.aborted || after.some((other) => failed.has(other))) {
        waiting.delete(step);
        failed.add(name);
        print(`- ${name} left out\n`);
      } else if (after.every((other) => passed.has(other)) && fits(step)) {
        waiting.delete(step);
        const ended = runStep(step, surroundings).then((isFine) => {
          running.delete(step);
          (isFine ? passed : failed).add(name);
        });
        running.set(step, ended);
      }
    }
    if (running.size > 0) await Promise.race(running.values());
  }
  return steps.map(({ name }) => name).filter((name) => failed.has(name));
}

async function runStep(step: Step, { print, stop }: Surroundings): Promise<boolean> {
  const start = performance.now();
  const output: string[] = [];
  const report = (mark: string, text: string) => {
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    print(`${mark} ${step.name.padEnd(10)}${seconds.padStart(6)} s\n${text}`);
  };
  try {
    await step.work(makeRun((text) => output.push(text), stop));
    report('✓', step.showsOutput ? output.join('') : '');
    return true;
  } catch (error) {
    report('✗', `${output.join('')}${(error as Error).message}\n`);
    return false;
  }
}

/** The named steps with all they build on; without a name, every step. */
export function chooseSteps(steps: Step[], names: string[]): Step[] {
  if (names.length === 0) return steps;
  const chosen = new Set<Step>();
  const add = (name: string) => {
    const step = steps.find((known) => known.name === name);
    if (!step) {
      const known = steps.map((each) => each.name).join(', ');
      throw new UserError(`Unknown step "${name}". Known: ${known}.`);
    }
    step.after?.forEach(add);
    chosen.add(step);
  };
  names.forEach(add);
  return steps.filter((step) => chosen.has(step));
}
