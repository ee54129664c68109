import { useRef, useState } from 'react';

/**
 * A switch that moves at once and is saved behind the customer's back, one request at a time: what
 * was chosen meanwhile goes out when the last one has ended. It moves back when saving fails.
 */
export function useSavedSwitch(isOnAtFirst: boolean, save: (isOn: boolean) => Promise<unknown>) {
  const [isOn, setIsOn] = useState(isOnAtFirst);
  const saved = useRef(isOnAtFirst);
  const wanted = useRef(isOnAtFirst);
  const isSaving = useRef(false);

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
