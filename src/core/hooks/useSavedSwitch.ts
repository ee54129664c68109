import { useEffect, useRef, useState } from 'react';

/**
 * A switch that follows a record, moves at once, and is saved behind the customer's back, one request
 * at a time: what was chosen meanwhile goes out when the last one has ended. It moves back when saving
 * fails.
 */
export function useSavedSwitch(recorded: boolean, save: (isOn: boolean) => Promise<unknown>) {
  const [isOn, setIsOn] = useState(recorded);
  const saved = useRef(recorded);
  const wanted = useRef(recorded);
  const isSaving = useRef(false);

  // The record may load late, or be changed elsewhere.
  useEffect(() => {
    saved.current = recorded;
    if (isSaving.current) return;
    wanted.current = recorded;
    setIsOn(recorded);
  }, [recorded]);

  async function change(next: boolean) {
    wanted.current = next;
    setIsOn(next);
    if (isSaving.current) return;
    isSaving.current = true;
    while (wanted.current !== saved.current) {
      const asked = wanted.current;
      try {
        await save(asked);
        saved.current = asked;
      } catch {
        wanted.current = saved.current;
      }
    }
    isSaving.current = false;
    setIsOn(saved.current);
  }

  return { isOn, change };
}
