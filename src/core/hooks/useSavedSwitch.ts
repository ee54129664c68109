import { useRef, useState } from 'react';

/**
 * A switch that moves at once, and is saved behind the customer's back, one request at a time: what was
 * chosen meanwhile goes out when the last one has ended. Then it stands where the record does, which
 * shows by then what became of it.
 */
export function useSavedSwitch(recorded: boolean, save: (isOn: boolean) => Promise<unknown>) {
  const [wanted, setWanted] = useState<boolean>();
  /** Known at once; nothing while no request runs. */
  const latest = useRef<boolean>(undefined);

  async function change(next: boolean) {
    const isSaving = latest.current !== undefined;
    latest.current = next;
    setWanted(next);
    if (isSaving) return;
    let asked: boolean | undefined;
    try {
      while (latest.current !== asked) {
        asked = latest.current;
        await save(asked);
      }
    } catch {
      // Whoever sends the request tells of its failure.
    }
    latest.current = undefined;
    setWanted(undefined);
  }

  return { isOn: wanted ?? recorded, change };
}
