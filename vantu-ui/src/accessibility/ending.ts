import { useId } from 'react';

/** Marks what says how something ended: who listens hears that first, not the name of the page's header. */
export const ENDING = { dataSet: { ending: true } };

/**
 * For the title that says how something ended, and for the text below it: who listens hears both, as the title alone
 * rarely tells whether money has moved.
 */
export function useEndingText() {
  const id = useId();
  return { title: { 'aria-describedby': id }, text: { id } };
}
