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

/** Carousels move on by themselves, and only the app brings the focus to what no key leads to, such as its news. */
function isByItself({ type, target }: Event): boolean {
  const { scrollHeight, clientHeight, tabIndex } = target as HTMLElement;
  return type === 'scroll' ? scrollHeight <= clientHeight : type === 'focusin' && tabIndex < 0;
}

/** Tells of each sign that somebody uses the page. Gives the way to stop listening. */
export function onSignOfUse(listener: () => void): () => void {
  const hear = (event: Event) => {
    if (!isByItself(event)) listener();
  };
  for (const sign of SIGNS_OF_USE) document.addEventListener(sign, hear, true);
  return () => {
    for (const sign of SIGNS_OF_USE) document.removeEventListener(sign, hear, true);
  };
}

export function onPageUse(listener: (use: { hasComeBack: boolean }) => void): () => void {
  let lastTold = Date.now();
  const tell = (hasComeBack: boolean) => {
    lastTold = Date.now();
    listener({ hasComeBack });
  };
  const comeBack = () => tell(true);
  window.addEventListener('focus', comeBack);
  const stopListening = onSignOfUse(() => {
    if (Date.now() - lastTold >= MINUTE_IN_MS) tell(false);
  });
  return () => {
    window.removeEventListener('focus', comeBack);
    stopListening();
  };
}
