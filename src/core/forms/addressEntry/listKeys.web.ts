import type { KeyboardEvent } from 'react';

/** Letters and arrow keys move through an open list, and Escape closes it, as in the browser's own. */
export const listKeys = ({ isOpen, close }: { isOpen: boolean; close: () => void }): object =>
  isOpen
    ? {
        // Before the row with the focus, which a blank within a name would press.
        onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
          if (event.key === 'Escape') {
            // What the list stands in would close by the same key.
            event.preventDefault();
            return close();
          }
          const next = nextRow(event);
          if (!next) return;
          event.preventDefault();
          event.stopPropagation();
          next.focus();
        },
      }
    : {};

/** The list takes the focus away with it when it closes. */
export const focusField = (box: unknown) =>
  (box as HTMLElement | null)?.querySelector<HTMLElement>('[role=combobox]')?.focus();

function nextRow(event: KeyboardEvent<HTMLElement>): HTMLElement | undefined {
  const { key, currentTarget } = event;
  const rows = Array.from(currentTarget.querySelectorAll<HTMLElement>('[role=button]'));
  const current = rows.indexOf(document.activeElement as HTMLElement);
  if (key === 'ArrowDown') return rows[current + 1];
  if (key === 'ArrowUp') return rows[current - 1];
  const name = typeName(event, rows[0]);
  if (!name) return undefined;
  // The same letter again leads to the next name that begins with it.
  const isOneLetter = new Set(name).size === 1;
  const first = isOneLetter ? current + 1 : Math.max(current, 0);
  const wanted = isOneLetter ? name.charAt(0) : name;
  return [...rows.slice(first), ...rows.slice(0, first)].find((row) =>
    row.textContent?.toLowerCase().startsWith(wanted),
  );
}

/** On a small phone most of the list would open below the page's end. */
export const showList = (list: unknown) =>
  (list as HTMLElement | null)?.scrollIntoView({ block: 'nearest' });

/** Whoever waits as long begins another name, and so does whoever opens a list again. */
const PAUSE_MS = 1000;
let typed: { name: string; at: number; firstRow?: HTMLElement } = { name: '', at: 0 };

/** The letters of a name so far; none for another key. */
function typeName(event: KeyboardEvent, firstRow: HTMLElement | undefined): string {
  const { key, timeStamp, ctrlKey, metaKey } = event;
  const isGoingOn = timeStamp - typed.at < PAUSE_MS && firstRow === typed.firstRow;
  const begun = isGoingOn ? typed.name : '';
  if (ctrlKey || metaKey || !(begun ? /^[a-z ]$/i : /^[a-z]$/i).test(key)) return '';
  typed = { name: begun + key.toLowerCase(), at: timeStamp, firstRow };
  return typed.name;
}
