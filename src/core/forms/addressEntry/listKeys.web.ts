import type { KeyboardEvent } from 'react';

/** Letters and arrow keys move through an open list, and Escape closes it, as in the browser's own. */
export const listKeys = ({ isOpen, close }: { isOpen: boolean; close: () => void }): object =>
  isOpen
    ? {
        onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
          if (event.key === 'Escape') {
            // What the list stands in may close by the same key.
            event.stopPropagation();
            return close();
          }
          const next = nextRow(event);
          if (!next) return;
          event.preventDefault();
          next.focus();
        },
      }
    : {};

/** The list takes the focus away with it when it closes. */
export const focusField = (box: unknown) =>
  (box as HTMLElement | null)?.querySelector<HTMLElement>('[role=combobox]')?.focus();

function nextRow({ key, currentTarget }: KeyboardEvent<HTMLElement>): HTMLElement | undefined {
  const rows = Array.from(currentTarget.querySelectorAll<HTMLElement>('[role=button]'));
  const current = rows.indexOf(document.activeElement as HTMLElement);
  if (key === 'ArrowDown') return rows[current + 1];
  if (key === 'ArrowUp') return rows[current - 1];
  if (!/^[a-z]$/i.test(key)) return undefined;
  const later = [...rows.slice(current + 1), ...rows.slice(0, current + 1)];
  return later.find((row) => row.textContent?.toLowerCase().startsWith(key.toLowerCase()));
}
