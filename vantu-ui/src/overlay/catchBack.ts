import { topmost } from './layerFocus';
import { hearStepsFirst } from './useBackClosesLayers.web';

/** The page's place in the browser's history that a step was taken from, until we are there again. */
let placeToKeep: string | undefined;

/** The places of the first page, which has two: only a step inside the app can be taken back. */
let firstPage: { spare: string; own: string } | undefined;
let isLeaving = false;
let isListening = false;

/**
 * Called when a layer opens: the browser's Back then closes the topmost one and leaves the page as it is.
 * The browser takes its step all the same. It is taken back before the navigator hears of it, whose own
 * history stays untouched.
 */
export function catchBack(): void {
  // Earlier browsers don't tell the customer's steps from the app's.
  if (!('navigation' in window)) return;
  if (!isListening) {
    isListening = true;
    window.navigation.addEventListener('navigate', noteStep);
    hearStepsFirst(takeStepBack);
  }
  const { key, index } = placeNow();
  if (window.navigation.entries()[index - 1]?.sameDocument) return;
  window.history.pushState(window.history.state, '');
  firstPage = { spare: key, own: placeNow().key };
}

function noteStep({ navigationType, userInitiated, destination }: NavigateEvent) {
  if (navigationType !== 'traverse' || !userInitiated || !destination.sameDocument) return;
  const { key } = placeNow();
  if (topmost()) placeToKeep ??= key;
  else isLeaving = key === firstPage?.own && destination.key === firstPage.spare;
}

function takeStepBack(event: PopStateEvent) {
  if (isLeaving) {
    isLeaving = false;
    event.stopImmediatePropagation();
    window.history.back();
  } else if (placeToKeep) {
    event.stopImmediatePropagation();
    if (placeNow().key === placeToKeep) closeTopmost();
    else window.navigation.traverseTo(placeToKeep).finished?.catch(closeTopmost);
  }
}

function closeTopmost() {
  if (placeToKeep) topmost()?.requestClose();
  placeToKeep = undefined;
}

/** A page that is shown always has one. */
const placeNow = () => window.navigation.currentEntry as NavigationHistoryEntry;
