// The last two also come from a screen reader, a voice or a switch.
const SIGNS_OF_USE = [
  'focus',
  'pointerdown',
  'pointermove',
  'keydown',
  'wheel',
  'click',
  'focusin',
];
const MINUTE_IN_MS = 60_000;

export function onPageUse(listener: () => void): () => void {
  let lastTold = Date.now();
  const noteUse = ({ type }: Event) => {
    if (type !== 'focus' && Date.now() - lastTold < MINUTE_IN_MS) return;
    lastTold = Date.now();
    listener();
  };
  // Without capturing, so that a field's focus isn't taken for the window's.
  for (const sign of SIGNS_OF_USE) window.addEventListener(sign, noteUse);
  return () => {
    for (const sign of SIGNS_OF_USE) window.removeEventListener(sign, noteUse);
  };
}
