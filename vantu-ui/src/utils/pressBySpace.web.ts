import type { KeyboardEvent } from 'react';

const ROLES = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** The browser library presses buttons with the space key, but not what people choose with it. */
export const pressBySpace = {
  onKeyDown: (event: object) => {
    const keyPress = event as KeyboardEvent<HTMLElement>;
    const { key, repeat, target, currentTarget } = keyPress;
    if (key !== ' ' || target !== currentTarget) return;
    if (!ROLES.has(currentTarget.getAttribute('role') ?? '')) return;
    keyPress.preventDefault();
    if (!repeat) currentTarget.click();
  },
};
