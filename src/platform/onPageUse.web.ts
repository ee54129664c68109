/** The last three are all that a screen reader, a voice or a switch brings about. */
const SIGNS_OF_USE = [
  'pointerdown',
  'pointermove',
  'keydown',
  'wheel',
  'click',
  'focusin',
  'scroll',
];
const MINUTE_IN_MS = 60_000;

/** Carousels move on by themselves. */
const isSideways = ({ type, target }: Event) =>
  type === 'scroll' && (target as Element).scrollHeight <= (target as Element).clientHeight;

export function onPageUse(listener: () => void): () => void {
  let lastTold = Date.now();
  const tell = () => {
    lastTold = Date.now();
    listener();
  };
  const noteUse = (event: Event) => {
    if (Date.now() - lastTold >= MINUTE_IN_MS && !isSideways(event)) tell();
  };
  window.addEventListener('focus', tell);
  for (const sign of SIGNS_OF_USE) document.addEventListener(sign, noteUse, true);
  return () => {
    window.removeEventListener('focus', tell);
    for (const sign of SIGNS_OF_USE) document.removeEventListener(sign, noteUse, true);
  };
}
