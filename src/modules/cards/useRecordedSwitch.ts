import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';

/**
 * A switch that follows a record, and shows what the customer chose while that is being saved. `save`
 * ends when the record says the same.
 */
export function useRecordedSwitch(recorded: boolean, save: (isOn: boolean) => Promise<unknown>) {
  const [chosen, setChosen] = useState<boolean>();
  const runAlone = useOneAtATime();
  const change = (isOn: boolean) =>
    runAlone(async () => {
      setChosen(isOn);
      // The error modal tells of a failure; the switch then follows the record again.
      await save(isOn).catch(() => {});
      setChosen(undefined);
    });
  return { isOn: chosen ?? recorded, change };
}
