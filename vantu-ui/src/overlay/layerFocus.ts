import type { HostInstance } from 'react-native';
import { focusHeading, isOutside } from '../accessibility/focusHeading.web';
import { enterDialog, moveFocus } from '../accessibility/moveFocus.web';

/** A layer above a browser's page, such as a dialog or a sheet. */
export interface Layer {
  element: HTMLElement;
  /** Asks it to close, which it may refuse. */
  requestClose: () => void;
  isOpen: boolean;
  /** What has the focus in it, or had it last. */
  focused?: Element;
  /** Where the focus was before, and then each element below the layer that asked for it. */
  claims: Element[];
  /** The last to ask for it in what the page is doing right now. */
  asking?: Element;
}

/** Those on the page, the topmost last; one that is fading out is no longer open. */
const layers: Layer[] = [];

const topmost = () => layers.findLast(({ isOpen }) => isOpen);

let isMoving = false;

function whileMoving<Result>(move: () => Result): Result {
  const wasMoving = isMoving;
  isMoving = true;
  try {
    return move();
  } finally {
    isMoving = wasMoving;
  }
}

const focus = (element: Element) =>
  whileMoving(() => moveFocus(element as unknown as HostInstance));

/** Brings the focus into a new topmost layer, unless one of its fields has taken it already. */
export function openLayer(
  element: HTMLElement,
  opener: Element | null,
  requestClose: () => void,
): Layer {
  const { activeElement, body } = document;
  const claim = element.contains(activeElement) ? opener : activeElement;
  const claims = claim && claim !== body && !isOutside(claim) ? [claim] : [];
  const layer: Layer = { element, requestClose, isOpen: true, claims };
  if (layers.length === 0) {
    window.addEventListener('focus', keepFocus, true);
    window.addEventListener('keydown', noteEscape, true);
    document.addEventListener('keyup', closeByEscape);
  }
  layers.push(layer);
  silenceOthers();
  whileMoving(() => enterDialog(element));
  return layer;
}

/** Gives the focus to who asked for it last, or else back to where it was, or where that is gone, to the heading. */
export function closeLayer(layer: Layer): void {
  const wasTopmost = topmost() === layer;
  layer.isOpen = false;
  silenceOthers();
  layers.forEach(noteClaim);
  for (const other of layers) {
    other.claims = other.claims.flatMap((claim) =>
      layer.element.contains(claim) ? layer.claims : claim,
    );
  }
  const { activeElement } = document;
  if (!wasTopmost || isElsewhere(activeElement) || layer.claims.findLast(focus)) return;
  // What fades out would keep it until then.
  if (layer.element.contains(activeElement)) (activeElement as HTMLElement).blur();
  focusHeading();
}

export function removeLayer(layer: Layer): void {
  layers.splice(layers.indexOf(layer), 1);
  if (layers.length > 0) return;
  window.removeEventListener('focus', keepFocus, true);
  window.removeEventListener('keydown', noteEscape, true);
  document.removeEventListener('keyup', closeByEscape);
}

/** The layer on which the Escape key went down: one that this has opened stays. */
let escaped: { layer?: Layer; press: KeyboardEvent } | undefined;

const noteEscape = (press: KeyboardEvent) => {
  if (press.key === 'Escape' && !press.repeat) escaped = { layer: topmost(), press };
};

/** The modals' own listeners hear of the key only once they have come in. */
const closeByEscape = ({ key }: KeyboardEvent) => {
  if (key !== 'Escape' || !escaped) return;
  const { layer, press } = escaped;
  // The browser's own lists, such as that of what was typed before, let only the end of the press through.
  escaped = undefined;
  // A list of ours that was open has taken the key for itself.
  if (layer === topmost() && !press.defaultPrevented) layer?.requestClose();
};

/**
 * Whoever listens would read on from a dialog into the page behind it, and press there what they take for the dialog's.
 * Toasts and announcements are neither, and go on being heard. The page isn't `inert`: what is to have the focus once
 * the dialog has closed asks for it before, and would do so unheard.
 */
function silenceOthers() {
  const top = topmost();
  // The modal itself would say what it is only once it has come in.
  if (top) top.element.role = 'dialog';
  heardPlace()?.removeAttribute('aria-hidden');
  // A modal below one that closes at the same time would take the focus back while it fades out. One below a new layer
  // can't, and is where the focus has just been.
  const isAboveTop = (layer: Layer) => !top || layers.indexOf(layer) > layers.indexOf(top);
  for (const layer of layers) {
    placeOf(layer)?.toggleAttribute('inert', !layer.isOpen && isAboveTop(layer));
  }
  clearTimeout(hiding);
  hiding = setTimeout(hideOthers, MOVED_MS);
}

/** Readers say nothing of where the focus goes when the place where it was vanishes before. */
const MOVED_MS = 300;
let hiding: ReturnType<typeof setTimeout>;

function hideOthers() {
  const heard = heardPlace();
  for (const place of [page(), ...layers.map(placeOf)]) {
    if (place !== heard) place?.setAttribute('aria-hidden', 'true');
  }
}

const page = () => document.getElementById('root');

function heardPlace() {
  const top = topmost();
  return top ? placeOf(top) : page();
}

const placeOf = ({ element }: Layer) => element.closest('body > *');

/** Comes before the modals' own listeners, which would send the focus to their first control. */
function keepFocus(event: FocusEvent) {
  const { target } = event;
  // On its way to a heading.
  if (isOutside(target)) return event.stopImmediatePropagation();
  if (!(target instanceof Element) || isElsewhere(target)) return;
  const top = topmost();
  // One that is fading out, or lies below one that still opens, would take the focus back.
  if (layers.at(-1) !== top || isMoving) event.stopImmediatePropagation();
  if (!top) return;
  if (top.element.contains(target)) {
    // The shade around a sheet is only there to be pressed; the modal's own listener would lead Tab to it.
    if (target.matches('[aria-hidden=true] > [tabindex="-1"]')) (target as HTMLElement).blur();
    else top.focused = target;
    return;
  }
  event.stopImmediatePropagation();
  if (!top.asking) queueMicrotask(() => noteClaim(top));
  top.asking = target;
  if (!top.focused || !focus(top.focused)) focus(top.element);
}

/**
 * A modal that wants the focus back tries its controls one by one, and at last itself: only the last
 * try counts, and not even that where the focus is to return into it anyway.
 */
function noteClaim(layer: Layer) {
  const { asking, claims, element } = layer;
  layer.asking = undefined;
  // What holds the layer itself would keep the focus in it when it closes.
  if (!asking || asking.contains(element)) return;
  if (!asking.contains(claims.at(-1) ?? null)) claims.push(asking);
}

/** In a modal that is no layer of the kit, or at the ends of a modal's Tab order. */
function isElsewhere(element: Element | null): boolean {
  const modal = element?.closest('[aria-modal], [role=presentation][tabindex]');
  return Boolean(modal) && !layers.some((layer) => modal?.contains(layer.element));
}
