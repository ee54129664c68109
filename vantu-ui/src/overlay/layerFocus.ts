import { focusHeading, isOutside } from '../accessibility/focusHeading.web';
import { enterDialog, moveFocus } from '../accessibility/moveFocus.web';

/** A dialog or sheet above a browser's page. */
interface Layer {
  /** Where it lies in the page's body. */
  place: HTMLElement;
  dialog: HTMLElement;
  /** Asks it to close, which it may refuse. */
  requestClose: () => void;
}

interface OpenLayer extends Layer {
  /** What has the focus in it, or had it last. */
  focused?: Element;
  /** Who is to have the focus once it closes, the last first: who had it before, and who asked for it below since. */
  heirs: Element[];
}

/** As they lie on each other, the topmost last. What still fades out has closed. */
let layers: OpenLayer[] = [];

const topmost = () => layers.at(-1);

const waiting = new Set<() => void>();

/** Tells, until the function that it gives is called, each time when nothing lies above the page any more. */
export function onLayersClosed(tell: () => void): () => void {
  waiting.add(tell);
  return () => void waiting.delete(tell);
}

const focus = (element: Element) => moveFocus(element as never);

/** Brings the focus into a new topmost layer, unless one of its fields has taken it already. */
export function openLayer(layer: Layer, opener: Element | null): void {
  const { activeElement, body } = document;
  const heir = layer.place.contains(activeElement) ? opener : activeElement;
  const heirs = heir && heir !== body && !isOutside(heir) ? [heir] : [];
  const others = layers.filter(({ place }) => place !== layer.place);
  // One that comes back lies below those that have opened since.
  layers = [...others, { ...layer, heirs }].sort(byPlace);
  layer.place.inert = false;
  tellReaders();
  if (topmost()?.place === layer.place) enterDialog(layer.dialog);
}

const byPlace = ({ place }: Layer, { place: other }: Layer) =>
  place.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1;

/** Gives the focus to the last of its heirs that is still there, or else to the heading of what is seen now. */
export function closeLayer(place: HTMLElement): void {
  const layer = layers.find((each) => each.place === place);
  if (!layer) return;
  const { dialog, heirs } = layer;
  const wasTopmost = layer === topmost();
  layers = layers.filter((each) => each !== layer);
  // Who was to get the focus in here has gone: this layer's own heirs take that place.
  for (const other of layers) {
    other.heirs = other.heirs.flatMap((heir) => (dialog.contains(heir) ? heirs : heir));
  }
  // Readers follow the focus from one that a new layer covers: it stays as it is until it has gone.
  if (!wasTopmost) return;
  dialog.ariaModal = null;
  // What fades out takes no focus, and isn't heard.
  place.inert = true;
  tellReaders();
  if (layers.length === 0) for (const tell of waiting) tell();
  const { activeElement } = document;
  if (isPartners(activeElement) || heirs.findLast(focus)) return;
  // What fades out would keep it until then.
  if (dialog.contains(activeElement)) (activeElement as HTMLElement).blur();
  focusHeading();
}

/** What asks for the focus below the topmost layer has it when that closes. */
function keepFocus({ target }: FocusEvent) {
  const top = topmost();
  if (!top || !(target instanceof Element) || isOutside(target) || isPartners(target)) return;
  const { place, dialog, focused, heirs } = top;
  if (dialog.contains(target)) {
    top.focused = target;
  } else if (place.contains(target)) {
    goRound(dialog, target);
  } else {
    // A part of the page that holds the last heir would only take its place.
    if (!target.contains(heirs.at(-1) ?? null)) heirs.push(target);
    if (!focused || !focus(focused)) focus(dialog);
  }
}

/** From the end behind a dialog Tab goes on to its first control, and from the one before it to the last. */
function goRound(dialog: HTMLElement, end: Element) {
  const controls = Array.from(dialog.querySelectorAll<HTMLElement>('*'));
  if (end === dialog.previousSibling) controls.reverse();
  for (const control of controls) {
    if (control.tabIndex === 0) control.focus();
    if (control === document.activeElement) return;
  }
  focus(dialog);
}

/** A partner's dialog lies above all of ours, of which only the topmost calls itself modal. */
function isPartners(element: Element | null): boolean {
  const modal = element?.closest('[aria-modal]');
  return Boolean(modal) && modal !== topmost()?.dialog;
}

/** The layer on which the Escape key went down: one that this has opened stays. */
let escaped: { layer?: Layer; press: KeyboardEvent } | undefined;

function noteEscape(press: KeyboardEvent) {
  if (press.key !== 'Escape' || press.repeat || isComposing(press)) return;
  escaped = { layer: topmost(), press };
}

/** An input method has keys of its own. In Safari only this code tells of the one that ends its work. */
const isComposing = (press: KeyboardEvent) => press.isComposing || press.keyCode === 229;

function closeByEscape({ key }: KeyboardEvent) {
  if (key !== 'Escape' || !escaped) return;
  const { layer, press } = escaped;
  // The browser's own lists, such as that of what was typed before, let only the end of the press through.
  escaped = undefined;
  // A list of ours that was open has taken the key for itself.
  if (layer === topmost() && !press.defaultPrevented) layer?.requestClose();
}

window.addEventListener('focus', keepFocus, true);
window.addEventListener('keydown', noteEscape, true);
document.addEventListener('keyup', closeByEscape);

/**
 * Whoever listens would read on from a dialog into the page behind it, and press there what they take for the dialog's.
 * Toasts and announcements are neither, and go on being heard. The page isn't `inert`: what is to have the focus once
 * the dialog has closed asks for it before, and would do so unheard.
 */
function tellReaders() {
  for (const { dialog } of layers) {
    const isHeard = dialog === topmost()?.dialog;
    dialog.role = isHeard ? 'dialog' : null;
    dialog.ariaModal = isHeard ? 'true' : null;
  }
  heardPlace()?.removeAttribute('aria-hidden');
  clearTimeout(hiding);
  hiding = setTimeout(hideOthers, MOVED_MS);
}

/** Readers say nothing of where the focus goes when the place where it was vanishes before. */
const MOVED_MS = 300;
let hiding: ReturnType<typeof setTimeout>;

function hideOthers() {
  const heard = heardPlace();
  for (const place of [page(), ...layers.map((layer) => layer.place)]) {
    if (place !== heard) place?.setAttribute('aria-hidden', 'true');
  }
}

const page = () => document.getElementById('root');
const heardPlace = () => topmost()?.place ?? page();
