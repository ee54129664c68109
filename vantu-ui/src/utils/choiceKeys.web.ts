import type { KeyboardEvent } from 'react';

const ROLES = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** The browser library presses buttons with the space key, but not what people choose with it. */
export const choiceKeys = {
  onKeyDown: (event: object) => {
    const keyPress = event as KeyboardEvent<HTMLElement>;
    const { key, repeat, target, currentTarget } = keyPress;
    const role = currentTarget.getAttribute('role') ?? '';
    if (target !== currentTarget || !ROLES.has(role)) return;
    const next = neighbor(currentTarget, role, key);
    if (key !== ' ' && !next) return;
    keyPress.preventDefault();
    if (next) next.focus();
    else if (!repeat) currentTarget.click();
  },
};

const GROUPS: Record<string, { group: string; steps: Record<string, 1 | -1> }> = {
  radio: {
    group: '[role=radiogroup]',
    steps: { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 },
  },
  tab: { group: '[role=tablist]', steps: { ArrowRight: 1, ArrowLeft: -1 } },
};

/**
 * What an arrow key leads to in a group, which begins anew after its end. It isn't pressed yet: a choice may close its
 * sheet, and a tab open another page.
 */
function neighbor(choice: HTMLElement, role: string, key: string): HTMLElement | undefined {
  const { group, steps } = GROUPS[role] ?? {};
  const step = steps?.[key];
  if (!step || !group) return undefined;
  const choices = partsOfGroup(choice, group).flatMap((part) =>
    Array.from(part.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)),
  );
  return choices.at((choices.indexOf(choice) + step) % choices.length);
}

/** A group may own choices that stand elsewhere. */
function partsOfGroup(choice: HTMLElement, selector: string): Element[] {
  const group =
    choice.closest(selector) ??
    document.querySelector(`[aria-owns~="${choice.closest('[id]')?.id}"]`);
  const owned = group?.getAttribute('aria-owns')?.split(' ') ?? [];
  return [group, ...owned.map((id) => document.getElementById(id))].filter((part) => part !== null);
}
