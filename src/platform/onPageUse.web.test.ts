import { onPageUse } from './onPageUse.web';

test('a page that stays in view tells of its use once a minute, and at once when its window is turned to', () => {
  jest.useFakeTimers();
  const page = new EventTarget();
  Object.assign(globalThis, {
    document: page,
    addEventListener: page.addEventListener.bind(page),
    removeEventListener: page.removeEventListener.bind(page),
  });
  const tell = jest.fn();
  const stop = onPageUse(tell);
  const timesToldAfter = (seconds: number, sign: string) => {
    jest.advanceTimersByTime(seconds * 1000);
    page.dispatchEvent(new Event(sign));
    return tell.mock.calls.length;
  };
  expect(timesToldAfter(59, 'wheel')).toBe(0);
  expect(timesToldAfter(1, 'pointermove')).toBe(1);
  expect(timesToldAfter(59, 'keydown')).toBe(1);
  expect(timesToldAfter(0, 'focus')).toBe(2);
  expect(timesToldAfter(59, 'pointerdown')).toBe(2);
  expect(tell.mock.calls).toEqual([[{ hasComeBack: false }], [{ hasComeBack: true }]]);
  stop();
  expect(timesToldAfter(60, 'focus')).toBe(2);
  Object.assign(globalThis, { document: undefined });
  jest.useRealTimers();
});
