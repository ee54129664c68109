import { type RefObject, useRef } from 'react';
import { type GestureResponderEvent, type HostInstance, Keyboard } from 'react-native';
import { isAndroid } from '@/platform/os';

type Place = { y: number; height: number };

type MeasureCell = (
  press: GestureResponderEvent | undefined,
  shouldMeasure: boolean,
  onMeasureComplete: (press: GestureResponderEvent | undefined) => void,
) => void;

/** Where the menu of accounts drops from the cell of either side. */
export function useAccountSelectionFlyoutMenuPosition() {
  const flyoutTopPositionRef = useRef(0);
  const boxTransferFromRef = useRef<HostInstance>(null);
  const boxTransferToRef = useRef<HostInstance>(null);

  const measure =
    (box: RefObject<HostInstance | null>): MeasureCell =>
    (press, shouldMeasure, onMeasureComplete) => {
      if (!shouldMeasure) return;
      measureTop(box, flyoutTopPositionRef, mostlyBelow, () => onMeasureComplete(press));
    };

  return {
    flyoutTopPositionRef,
    boxTransferFromRef,
    boxTransferToRef,
    measureFromAccountCell: measure(boxTransferFromRef),
    measureToAccountCell: measure(boxTransferToRef),
    resetTopPosition: reset(flyoutTopPositionRef),
  };
}

/** Where the menu of pockets drops from the amount and account of a cash withdrawal. */
export function useBarcodeCashFlyoutMenuPosition() {
  const flyoutTopPositionRef = useRef(0);
  const boxRef = useRef<HostInstance>(null);

  return {
    flyoutTopPositionRef,
    boxRef,
    measureBox: (onMeasured: () => void) =>
      measureTop(boxRef, flyoutTopPositionRef, mostlyBelow, onMeasured),
    resetTopPosition: reset(flyoutTopPositionRef),
  };
}

/** Where the menu of frequencies drops, and the calendar for the first day stands. */
export function useRecurringTransferFlyoutMenuPosition() {
  const positionRef = useRef(0);
  const recurringBoxRef = useRef<HostInstance>(null);
  const calendarBoxRef = useRef<HostInstance>(null);

  return {
    positionRef,
    recurringBoxRef,
    calendarBoxRef,
    measureRecurringBox: (onMeasured: () => void) =>
      measureTop(recurringBoxRef, positionRef, ({ y, height }) => y + 0.7 * height, onMeasured),
    measureCalendarSelectionBox: (onMeasured: () => void) =>
      measureTop(calendarBoxRef, positionRef, aboveCalendarBox, onMeasured),
    resetTopPosition: reset(positionRef),
  };
}

const mostlyBelow = ({ y, height }: Place) => y + 0.8 * height;

/** Finds out where a menu begins. It isn't drawn anew for that: its owner opens it afterwards. */
function measureTop(
  box: RefObject<HostInstance | null>,
  top: RefObject<number>,
  toTop: (place: Place) => number,
  onMeasured: () => void,
) {
  box.current?.measure((_x, _y, _width, height, _pageX, y) => {
    top.current = toTop({ y, height });
    onMeasured();
  });
}

/** Android moves the screen up for its keyboard. */
const aboveCalendarBox = ({ y, height }: Place): number =>
  y - (isAndroid() ? height + getKeyboardHeight() : 2 * height);

/** Only phones know the measures of their keyboard. */
const getKeyboardHeight = (): number =>
  Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0;

const reset = (top: RefObject<number>) => (onReset: () => void) => {
  top.current = 0;
  onReset();
};
