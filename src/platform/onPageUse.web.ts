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

/** Tells of each sign that somebody uses the page. Gives the way to stop listening. */
export function onSignOfUse(listener: () => void): () => void {
  const hear = (event: Event) => {
    if (!isSideways(event)) listener();
  };
  for (const sign of SIGNS_OF_USE) document.addEventListener(sign, hear, true);
  return () => {
    for (const sign of SIGNS_OF_USE) document.removeEventListener(sign, hear, true);
  };
}

export function onPageUse(listener: () => void): () => void {
  let lastTold = Date.now();
  const tell = () => {
    lastTold = Date.now();
    listener();
  };
  window.addEventListener('focus', tell);
  const stopListening = onSignOfUse(() => {
    if (Date.now() - lastTold >= MINUTE_IN_MS) tell();
  });
  return () => {
    window.removeEventListener('focus', tell);
    stopListening();
  };
}
