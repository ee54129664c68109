import { forgetTypedAhead } from '../molecules/textInput/typedAhead';

type Answer = () => void;

/** The navigator's own way back. The browser's history may know less: pages that open together share a place there. */
export type WayBack = { canGoBack: () => boolean; goBack: Answer };
let wayBack: WayBack | undefined;

/** Besides what the navigator notes with a page: its place among the app's in the browser's history, from 0. */
type Note = { place?: number; start?: string } | null;

/** The address that opened the app, which the navigator changes. Each page notes it, so that a reload begins there. */
let start: string | undefined;

/** Those who answer Back, the latest last. */
const answers: Answer[] = [];

/** A step of the customer's that is being taken back, and who answers it. */
let caught: { place: number; answer?: Answer } | undefined;
let nextTry: ReturnType<typeof setTimeout> | undefined;
const QUIET_MS = 100;

/** The page that is shown; there is none before there is a navigator. */
let shown: { place: number; note: Note; url: string } | undefined;

/** The first that can still be shown. Those before it are left over, such as the pages of a sign-in. */
let firstPlace = 0;
let isLeaving = false;

/** The place of the page which was added last. As far as is known, none lies after it. */
let lastPlace = 0;

/**
 * The last that Forward may open. Those after it the app has left by itself, such as the steps of a payment, or has
 * forgotten since: it was loaded anew, or the customer signed in or out.
 */
let endPlace = Number.POSITIVE_INFINITY;

/** The oldest page that can still be reached. Browsers forget those from before the last 50 or so. */
const oldestPlace = () => Math.max(0, lastPlace + 1 - window.history.length);

/** When the app asked for each of the steps that it still waits for. */
let ownSteps: number[] = [];

/** One that hasn't come about by then never will: nothing lay there. */
const STEP_MS = 1000;

/**
 * From now on Back goes to whoever answers it. The browser takes its step all the same; it is taken back
 * before the navigator hears of it, whose own history stays untouched. Browsers don't tell the customer's
 * steps from the app's, so these are counted.
 */
export function watchSteps(navigator: WayBack): () => void {
  const { history } = window;
  wayBack = navigator;
  show(history.state);
  start = history.state?.start ?? window.location.href;
  lastPlace = placeOf(history.state);
  history.go = (delta) => {
    ownSteps.push(Date.now());
    step(delta);
  };
  history.pushState = (note, ...page) => {
    if (isLeaving) stay();
    const place = placeOf(history.state) + 1;
    caught = undefined;
    History.prototype.pushState.call(history, { ...note, place, start }, ...page);
    lastPlace = place;
    endPlace = Number.POSITIVE_INFINITY;
    show(history.state);
  };
  history.replaceState = (note, ...page) => {
    const place = placeOf(history.state);
    History.prototype.replaceState.call(history, { ...note, place, start }, ...page);
    if (caught) return;
    show(history.state);
    if (navigator.canGoBack()) keepPlaceBelow();
  };
  window.addEventListener('popstate', hearStep, true);
  window.addEventListener('pagehide', hearVisit);
  window.addEventListener('pageshow', hearVisit);
  return () => {
    window.removeEventListener('popstate', hearStep, true);
    window.removeEventListener('pagehide', hearVisit);
    window.removeEventListener('pageshow', hearVisit);
    for (const name of ['go', 'pushState', 'replaceState']) Reflect.deleteProperty(history, name);
  };
}

/** From the page that is shown, Back leads out of the app, and Forward nowhere. */
export function forgetOtherPages(): void {
  firstPlace = shown?.place ?? 0;
  endPlace = firstPlace;
}

let isGoingAway = false;
const hearVisit = ({ type }: Event) => {
  isGoingAway = type === 'pagehide';
};

/** From now on a reload begins at this path, or without one at the app's first page. */
export function startAt(path?: string): void {
  // A partner's visitor is signed out then, and begins anew when they come back.
  if (isGoingAway) return;
  start = path && window.location.origin + path;
  window.history.replaceState(window.history.state, '');
}

/** Until the function that it gives is called, Back does this alone and leaves the page as it is. */
export function answerBack(answer: Answer): () => void {
  keepPlaceBelow();
  answers.push(answer);
  return () => answers.splice(answers.indexOf(answer), 1);
}

/** Only a step inside the app can be taken back. */
function keepPlaceBelow() {
  if (shown?.place !== oldestPlace()) return;
  window.history.pushState(shown.note, '');
  firstPlace = lastPlace;
}

function hearStep(event: PopStateEvent) {
  const place = placeOf(event.state);
  const before = shown?.place ?? place;
  const isOut = place < firstPlace;
  const last = answers.at(-1) ?? (isOut && wayBack?.canGoBack() ? wayBack.goBack : undefined);
  if (caught) {
    event.stopImmediatePropagation();
    clearTimeout(nextTry);
    // Whoever is impatient presses again meanwhile. Other steps may still be under way then.
    if (place !== caught.place) {
      nextTry = setTimeout(returnToShown, QUIET_MS);
      return;
    }
    const { answer } = caught;
    caught = undefined;
    if (answer && (answer === wayBack?.goBack || answers.includes(answer))) answer();
  } else if (isLeaving) {
    event.stopImmediatePropagation();
    leave(place);
  } else if (isOwnStep() || place === before) {
    if (place < before) endPlace = place;
    // The navigator looks for the page by its address, and may find a leftover one to show it in.
    firstPlace = Math.min(firstPlace, place);
    show(event.state);
  } else {
    forgetTypedAhead();
    if (last || place > endPlace) {
      event.stopImmediatePropagation();
      caught = { place: before, answer: place < before ? last : undefined };
      returnToShown();
    } else if (isOut) {
      event.stopImmediatePropagation();
      leave(place);
    } else show(event.state);
  }
}

function returnToShown() {
  if (caught) step(caught.place - placeOf(window.history.state));
}

/** By the first of the leftover pages, which shows what the last did: nothing may lie before the app. */
function leave(place: number) {
  clearTimeout(nextTry);
  isLeaving = place > oldestPlace();
  if (isLeaving) {
    step(oldestPlace() - place);
    nextTry = setTimeout(stay, STEP_MS);
  } else {
    stay();
    step(-1);
  }
}

/** Shows the customer's page in place of the leftover one that Back has led to. */
function stay() {
  clearTimeout(nextTry);
  isLeaving = false;
  window.history.replaceState(shown?.note, '', shown?.url);
  forgetOtherPages();
}

function show(note: Note) {
  shown = { place: placeOf(note), note, url: window.location.href };
}

const step = (delta?: number) => History.prototype.go.call(window.history, delta);

const placeOf = (note: Note): number => note?.place ?? 0;

function isOwnStep(): boolean {
  ownSteps = ownSteps.filter((since) => Date.now() - since < STEP_MS);
  return ownSteps.shift() !== undefined;
}
