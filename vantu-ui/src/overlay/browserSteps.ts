type Answer = () => void;

/** What the app notes with each page of the browser's history: its place, counted from 0. */
interface Note {
  place?: number;
  /** Lies before the app's first page: only from a page inside the app can a step be taken back. */
  isSpare?: boolean;
}

/** Those who answer Back, the latest last. */
const answers: Answer[] = [];

/** A step of the customer's that is being taken back. */
let caught: { place: number; answer: Answer } | undefined;

/** Where the page lies that is shown; unknown before there is a navigator. */
let shown: number | undefined;

/** When the app asked for each of the steps that it still waits for. */
let ownSteps: number[] = [];

/** One that hasn't come about by then never will: nothing lay there. */
const STEP_MS = 1000;

/**
 * From now on Back goes to whoever answers it. The browser takes its step all the same; it is taken back
 * before the navigator hears of it, whose own history stays untouched. Browsers don't tell the customer's
 * steps from the app's, so these are counted.
 */
export function watchSteps(): () => void {
  const { history } = window;
  shown = placeOf(history.state);
  history.go = (delta) => {
    ownSteps.push(Date.now());
    step(delta);
  };
  history.pushState = (state, ...page) => {
    const place = placeOf(history.state) + 1;
    shown = place;
    caught = undefined;
    History.prototype.pushState.call(history, { ...state, place }, ...page);
  };
  history.replaceState = (state, ...page) => {
    const place = placeOf(history.state);
    History.prototype.replaceState.call(history, { ...state, place }, ...page);
  };
  window.addEventListener('popstate', hearStep, true);
  return () => {
    window.removeEventListener('popstate', hearStep, true);
    for (const name of ['go', 'pushState', 'replaceState'] as const)
      Reflect.deleteProperty(history, name);
  };
}

/** Until the function that it gives is called, Back does this alone and leaves the page as it is. */
export function answerBack(answer: Answer): () => void {
  const { history } = window;
  if (shown === 0) {
    const { state } = history;
    history.replaceState({ ...state, isSpare: true } satisfies Note, '');
    history.pushState(state, '');
  }
  answers.push(answer);
  return () => answers.splice(answers.indexOf(answer), 1);
}

function hearStep(event: PopStateEvent) {
  const place = placeOf(event.state);
  const before = shown ?? place;
  const last = answers.at(-1);
  if (caught) {
    event.stopImmediatePropagation();
    // Whoever is impatient presses again meanwhile.
    if (place !== caught.place) return step(caught.place - place);
    const { answer } = caught;
    caught = undefined;
    if (answers.includes(answer)) answer();
  } else if (isOwnStep() || place === before) {
    shown = place;
  } else if (last) {
    event.stopImmediatePropagation();
    caught = { place: before, answer: last };
    step(before - place);
  } else {
    const isLeaving = (event.state as Note | null)?.isSpare && place === before - 1;
    shown = place;
    if (!isLeaving) return;
    event.stopImmediatePropagation();
    step(-1);
  }
}

const step = (delta?: number) => History.prototype.go.call(window.history, delta);

const placeOf = (state: Note | null): number => state?.place ?? 0;

function isOwnStep(): boolean {
  ownSteps = ownSteps.filter((since) => Date.now() - since < STEP_MS);
  return ownSteps.shift() !== undefined;
}
