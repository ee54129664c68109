import { makeRun, type Run } from '../support/run.ts';
import { UserError } from '../support/UserError.ts';

export type Step = {
  name: string;
  /** Steps whose result this one uses. */
  after?: string[];
  /** Steps that translate files which this one needs, too: where they run anyway, it waits for them. */
  quickerAfter?: string[];
  /** How many processor cores it keeps busy. */
  cores: number;
  /** Whether its output is worth reading when all went well, too: at the end, or as it comes. */
  showsOutput?: boolean | 'at once';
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
  const { cores, stop } = surroundings;
  let isLineOpen = false;
  const print = (text: string) => {
    if (text === '') return;
    surroundings.print(text);
    isLineOpen = !text.endsWith('\n');
  };
  // Another step may be in the middle of a line.
  const report = (text: string) => print(isLineOpen ? `\n${text}` : text);
  const waiting = new Set(steps);
  const running = new Map<Step, Promise<void>>();
  const passed = new Set<string>();
  const failed = new Set<string>();

  const busyCores = () => [...running.keys()].reduce((sum, step) => sum + step.cores, 0);
  const isOver = (name: string) =>
    ![...waiting, ...running.keys()].some((step) => step.name === name);
  const fits = (step: Step) => running.size === 0 || busyCores() + step.cores <= cores;

  while (waiting.size > 0 || running.size > 0) {
    for (const step of waiting) {
      const { name, after = [], quickerAfter = [] } = step;
      if (stop.aborted || after.some((other) => failed.has(other))) {
        waiting.delete(step);
        failed.add(name);
        report(`- ${name} left out\n`);
      } else if (
        after.every((other) => passed.has(other)) &&
        quickerAfter.every(isOver) &&
        fits(step)
      ) {
        waiting.delete(step);
        const ended = runStep(step, { print, report, stop }).then((isFine) => {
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

type Telling = Record<'print' | 'report', (text: string) => void> & { stop: AbortSignal };

async function runStep(step: Step, { print, report, stop }: Telling): Promise<boolean> {
  const start = performance.now();
  const output: string[] = [];
  const reportEnd = (mark: string, text: string) => {
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    report(`${mark} ${step.name.padEnd(10)}${seconds.padStart(6)} s\n${text}`);
  };
  try {
    const isShownAtOnce = step.showsOutput === 'at once';
    await step.work(makeRun(isShownAtOnce ? print : (text) => output.push(text), stop));
    reportEnd('✓', step.showsOutput ? output.join('') : '');
    return true;
  } catch (error) {
    reportEnd('✗', `${output.join('')}${(error as Error).message}\n`);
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
