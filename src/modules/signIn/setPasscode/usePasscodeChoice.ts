/*
 * Runs one digits entry twice over. The first passcode is held in state once it passes the weak
 * list, and the second must equal it before `save` is called. Whether a first entry is held
 * decides both the step reported and what a submit does.
 */
import { useState } from 'react';
import { type Refusal, useDigitsEntry } from '@/components/codeEntry/useDigitsEntry';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PASSCODE_LENGTH } from '../passcode/passcodeLength';
import './strings';
import { WEAK_PASSCODES } from './weakPasscodes';

/** The passcode can't be taken as it is; the message is for the customer. */
class RefusedChoice extends Error {}

interface Options {
  save: (passcode: string) => Promise<void>;
  /** Says why it couldn't be saved. */
  explain: (error: unknown) => Refusal;
}

/** A new passcode, typed twice. */
export function usePasscodeChoice({ save, explain }: Options) {
  const [firstEntry, setFirstEntry] = useState('');
  const step = firstEntry ? 'CONFIRM' : 'NEW';

  const entry = useDigitsEntry({
    length: PASSCODE_LENGTH,
    submit: async (passcode) => {
      if (!firstEntry) {
        if (WEAK_PASSCODES.includes(passcode)) {
          throw new RefusedChoice(templateTs1('passcodeBannedErrorText'));
        }
        setFirstEntry(passcode);
        return 'more';
      }
      if (passcode !== firstEntry) {
        // Emptying the first entry puts the step back to NEW, so after a mismatch both are typed
        // anew. If `save` fails instead, the first entry stays held and only the confirmation is
        // repeated.
        setFirstEntry('');
        throw new RefusedChoice(templateTs1('passcodeMismatchErrorText'));
      }
      await save(passcode);
    },
    explain: (error) => (error instanceof RefusedChoice ? { text: error.message } : explain(error)),
  });
  return { ...entry, step } as const;
}
