import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { DEBOUNCE_MS } from 'vantu-ui/theme/pincode';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import {
  formatPasscode,
  getNextIndex,
  getTypingIndex,
  handleBackspace,
  placeTypedText,
} from './passcodeRules';

interface PasscodeBoxesOptions {
  passcodeLength: number;
  value: string;
  onChangeText: (text: string) => void;
}

interface Boxes {
  passcodeArray: string[];
  /** The box that is typed in: the one with the focus, or the first empty one before it. */
  focusedIndex: number;
}

const fillBoxes = (value: string, length: number): Boxes => ({
  passcodeArray: Array.from({ length }, (_, box) => value[box] ?? ''),
  focusedIndex: Math.min(value.length, length - 1),
});

/** What stands in the boxes, which of them is typed in, and what a key does to them. */
export function usePasscodeBoxes(options: PasscodeBoxesOptions) {
  const { passcodeLength, value, onChangeText } = options;
  const [boxes, setBoxes] = useState(() => fillBoxes(value, passcodeLength));
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  // Two keys may come before the boxes are drawn again.
  const latest = useRef(boxes);
  const show = (change: Partial<Boxes>) => {
    latest.current = { ...latest.current, ...change };
    setBoxes(latest.current);
  };

  const [reported, setReported] = useState(value);
  const { reportLater, reportNow, cancelReports } = useDelayedReport((text) => {
    setReported(text);
    onChangeText(text);
  });

  // Any other value than was reported is the owner's, who empties the boxes after a failure, at times in the same breath.
  const takeOver = useEffectEvent(() => {
    setReported(value);
    cancelReports();
    show(fillBoxes(value, passcodeLength));
  });
  useLayoutEffect(() => {
    if (value !== reported) takeOver();
  }, [value, reported]);

  const focusBox = (index: number) => {
    show({ focusedIndex: index });
    inputs.current[index]?.focus();
  };

  /** Where typing goes on. */
  const entry = useRef({ focus: () => focusBox(latest.current.focusedIndex) });

  const erase = (enteredIndex: number) => {
    const { passcodeArray } = latest.current;
    const index = getTypingIndex(passcodeArray, enteredIndex);
    const { newPasscode, newFocusIndex, shouldFocus } = handleBackspace(passcodeArray, index);
    show({ passcodeArray: newPasscode });
    reportNow(newPasscode.join(''));
    if (shouldFocus) focusBox(newFocusIndex);
  };

  const type = (changedIndex: number, changedText: string) => {
    const { passcodeArray } = latest.current;
    if (!changedText) {
      // Some keyboards take a digit away without telling of the key.
      if (passcodeArray[changedIndex]) erase(changedIndex);
      return;
    }
    const { text, index } = placeTypedText({
      ...latest.current,
      text: changedText,
      index: changedIndex,
    });
    const { newPasscodeArray, numDigitsAdded } = formatPasscode({
      prevPasscodeArray: passcodeArray,
      newPasscode: text,
      index,
      passcodeLength,
    });
    show({ passcodeArray: newPasscodeArray });
    reportLater(newPasscodeArray.join(''));
    focusBox(getNextIndex({ numDigitsAdded, index, passcodeLength }));
  };

  const clear = () => {
    cancelReports();
    show(fillBoxes('', passcodeLength));
    focusBox(0);
  };

  const enter = (index: number) =>
    show({ focusedIndex: getTypingIndex(latest.current.passcodeArray, index) });

  return { ...boxes, inputs, entry, enter, type, erase, clear };
}

/** Tells the owner of a code about each change a moment after it was typed, in order. */
function useDelayedReport(onChangeText: (text: string) => void) {
  const latestOnChange = useLatestRef(onChangeText);
  const pending = useRef(new Set<ReturnType<typeof setTimeout>>());
  const cancelReports = () => {
    pending.current.forEach(clearTimeout);
    pending.current.clear();
  };
  useEffect(() => {
    const timers = pending.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  const reportLater = (text: string) => {
    const timer = setTimeout(() => {
      pending.current.delete(timer);
      latestOnChange.current(text);
    }, DEBOUNCE_MS);
    pending.current.add(timer);
  };
  /** A change that is still waiting would bring back what this one took away. */
  const reportNow = (text: string) => {
    cancelReports();
    latestOnChange.current(text);
  };
  return { reportLater, reportNow, cancelReports };
}
