import type { Dispatch } from '@reduxjs/toolkit';
import { readAnewQuietly, type Tags } from '@/core/store/readAnew';
import { delay, waitAtMost } from '@/core/time/delay';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { TRANSFER_POST_CREATE_DELAY_MS } from './constants/generalConstants';
import { invalidateTags } from './invalidateTags';

let commandsUnderWay = 0;
let waiting: (() => void)[] = [];

/** Even one that is asked for twice has had its answers by then. */
const LONGEST_COMMAND_MS = 2.5 * ONE_MIN_IN_MS;

/**
 * Runs a command. Where its reply gets lost, it's found by what is new in a list, which therefore isn't read by the way
 * meanwhile.
 */
export function keepingLists<Reply>(run: () => Promise<Reply>): Promise<Reply> {
  commandsUnderWay += 1;
  const command = run();
  const end = () => {
    commandsUnderWay -= 1;
    if (commandsUnderWay > 0) return;
    for (const goOn of waiting) goOn();
    waiting = [];
  };
  // The card vault never answers whoever has left its fields meanwhile.
  void waitAtMost(LONGEST_COMMAND_MS, command).then(end, end);
  return command;
}

type Change = {
  /** It shows already. The first reading might take it back. */
  isShown?: boolean;
  /** Says ahead of each reading what the back end itself has to look up anew. */
  mark?: () => void;
};

/** For what a command has changed: read at once, and again when the back end's lists have followed. */
export async function readChanged(dispatch: Dispatch, tags: Tags, change: Change = {}) {
  const { isShown, mark } = change;
  mark?.();
  if (!isShown) invalidateTags(dispatch, tags);
  await delay(TRANSFER_POST_CREATE_DELAY_MS);
  while (commandsUnderWay > 0) {
    await new Promise<void>((resolve) => waiting.push(resolve));
    // Whoever was refused may try again at once.
    await delay(TRANSFER_POST_CREATE_DELAY_MS);
  }
  mark?.();
  dispatch(readAnewQuietly(tags));
}
