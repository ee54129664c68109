import type { Dispatch } from '@reduxjs/toolkit';
import { readAnewQuietly, type Tags } from '@/core/store/readAnew';
import { delay } from '@/core/time/delay';
import { TRANSFER_POST_CREATE_DELAY_MS } from './constants/generalConstants';
import { invalidateTags } from './invalidateTags';

let commandsUnderWay = 0;
let waiting: (() => void)[] = [];

/**
 * Runs a command. Where its reply gets lost, it's found by what is new in a list, which therefore isn't read by the way
 * meanwhile.
 */
export async function keepingLists<Reply>(run: () => Promise<Reply>): Promise<Reply> {
  commandsUnderWay += 1;
  try {
    return await run();
  } finally {
    commandsUnderWay -= 1;
    if (commandsUnderWay === 0) {
      for (const goOn of waiting) goOn();
      waiting = [];
    }
  }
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
