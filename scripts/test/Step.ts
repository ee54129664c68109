import type { Run } from '../support/run.ts';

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
