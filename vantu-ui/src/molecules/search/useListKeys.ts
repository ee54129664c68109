import { useState } from 'react';

interface ListKeysOptions {
  /** What is listed, each by a name of its own. */
  rows: readonly string[];
  pick: (index: number) => void;
  close: () => void;
}

interface KeyPress {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

/**
 * Which row of the list below a field the arrow keys have got to. The focus stays in the field: Tab goes on to the next
 * one, and any other key leaves the rows.
 */
export function useListKeys({ rows, pick, close }: ListKeysOptions) {
  // By name: rows that are found later may come before it.
  const [row, setRow] = useState<string>();
  const index = row === undefined ? -1 : rows.indexOf(row);
  const selected = index < 0 ? undefined : index;
  const handleKeyPress = (event: KeyPress) => {
    const { key } = event.nativeEvent;
    setRow(undefined);
    if (rows.length === 0) return;
    if (key === 'ArrowDown') setRow(rows[Math.min(index + 1, rows.length - 1)]);
    else if (key === 'ArrowUp') setRow(rows[index - 1]);
    else if (key === 'Escape') close();
    else if (key === 'Enter' && selected !== undefined) pick(selected);
    else return;
    event.preventDefault();
  };
  return { selected, handleKeyPress };
}
