import { getItemFromAsyncStorage, setItemInAsyncStorage } from './asyncStorage';

let lastChange = Promise.resolve();

/**
 * Reads the record under a key, and writes what `change` makes of it, if anything. One change waits for the
 * other, so that none undoes what another has written. A text that is no record counts as none.
 */
export function changeStoredRecord<Stored extends object>(
  key: string,
  change: (stored: Stored | undefined) => Stored | undefined,
): Promise<void> {
  lastChange = lastChange
    .then(async () => {
      // A record that can't be read just now isn't written over.
      const changed = change(parse<Stored>(await getItemFromAsyncStorage(key)));
      if (changed) await setItemInAsyncStorage(key, JSON.stringify(changed));
    })
    .catch(() => {});
  return lastChange;
}

function parse<Stored extends object>(text: string | null): Stored | undefined {
  try {
    const stored = JSON.parse(text ?? '');
    return typeof stored === 'object' && stored !== null ? stored : undefined;
  } catch {
    return undefined;
  }
}
