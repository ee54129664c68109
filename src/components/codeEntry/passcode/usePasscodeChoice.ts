import { useState } from 'react';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type Refusal, useDigitsEntry } from '../DigitsEntry';
import { PASSCODE_LENGTH } from './passcodeLength';
import './choiceStrings';

const REPEATED = Array.from({ length: 10 }, (_, digit) => `${digit}`.repeat(4));

const RUNS = Array.from({ length: 7 }, (_, first) =>
  [0, 1, 2, 3].map((step) => first + step).join(''),
);

const backwards = (passcode: string) => passcode.split('').reverse().join('');

/** The middle column of a keypad, corners, pairs and other favourites. */
const FAVOURITES = ['2580', '1212', '1313', '1122', '6969', '1004', '2000', '1010', '0070'];

/** What someone who found the phone would try first. */
const WEAK_PASSCODES = [...REPEATED, ...RUNS, ...RUNS.map(backwards), ...FAVOURITES];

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
  const step = firstEntry ? 'CONFIRM' : 'CREATE';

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
        setFirstEntry('');
        throw new RefusedChoice(templateTs1('passcodeMismatchErrorText'));
      }
      await save(passcode);
    },
    explain: (error) => (error instanceof RefusedChoice ? { text: error.message } : explain(error)),
  });
  return {
    ...entry,
    step,
    /** Forgets the first entry, for another choice. */
    resetForm: () => {
      setFirstEntry('');
      entry.clear();
    },
  } as const;
}
