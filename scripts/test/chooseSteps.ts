import { UserError } from '../support/UserError.ts';
import type { Step } from './Step.ts';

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
