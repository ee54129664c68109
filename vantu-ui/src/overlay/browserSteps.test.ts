import { answerBack, forgetOtherPages, startAt, watchSteps } from './browserSteps';

type Note = { id: string; start?: string } | null;

const listeners: ((event: PopStateEvent) => void)[] = [];
/** The page goes away, or is shown again. */
let turnPage: (event: { type: string }) => void;
/** What the navigator hears of. */
let heard: (string | undefined)[] = [];

/** As browsers have it: steps come about later, and nobody hears whose they were. */
class History {
  notes: Note[] = [null, null];
  index = 1;
  get length() {
    return this.notes.length;
  }
  get state() {
    return this.notes[this.index] ?? null;
  }
  pushState(note: Note) {
    // Browsers forget the pages before the last 50.
    this.notes = [...this.notes.slice(0, this.index + 1), note].slice(-50);
    this.index = this.notes.length - 1;
  }
  replaceState(note: Note) {
    this.notes[this.index] = note;
  }
  go(delta: number) {
    setTimeout(() => {
      if (!(this.index + delta in this.notes)) return;
      this.index += delta;
      let isStopped = false;
      const stopImmediatePropagation = () => {
        isStopped = true;
      };
      for (const hear of listeners) {
        hear({ state: this.state, stopImmediatePropagation } as unknown as PopStateEvent);
      }
      if (!isStopped) heard.push(this.state?.id);
    }, 10);
  }
}

let history: History;
let stop: () => void;
/** How many pages the navigator can still go back. */
let pagesBelow: number;
const navigator = {
  canGoBack: () => pagesBelow > 0,
  goBack: () => {
    pagesBelow -= 1;
    history.replaceState({ id: `${pagesBelow} below` });
  },
};
const passTime = () => jest.advanceTimersByTime(2000);
/** As the customer does, by the browser's own buttons. */
const press = (delta: number) => History.prototype.go.call(history, delta);

beforeEach(() => {
  jest.useFakeTimers();
  heard = [];
  pagesBelow = 0;
  listeners.length = 0;
  history = new History();
  Object.assign(globalThis, { History });
  Object.assign(window, {
    history,
    location: { href: 'https://app/link?code=1', origin: 'https://app' },
    addEventListener: (type: string, listener: () => void) => {
      if (type === 'popstate') listeners.push(listener);
      else turnPage = listener;
    },
    removeEventListener: () => {},
  });
  stop = watchSteps(navigator);
  history.replaceState({ id: 'home' });
  forgetOtherPages();
  history.pushState({ id: 'list' });
  history.pushState({ id: 'details' });
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test('Back goes to who answers it last, and leaves the page, however fast it is pressed', () => {
  const answers = [jest.fn(), jest.fn()];
  const [letGoBelow, letGo] = answers.map(answerBack);
  press(-1);
  press(-1);
  passTime();
  expect(answers.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  letGo?.();
  press(-2);
  passTime();
  expect(answers.map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  letGoBelow?.();
  expect([history.state?.id, heard]).toEqual(['details', []]);
});

test('the app’s own way back isn’t held, and is no one’s Back', () => {
  const answer = jest.fn();
  const letGo = answerBack(answer);
  history.go(-1);
  passTime();
  expect(answer).not.toHaveBeenCalled();
  letGo();
  press(-1);
  passTime();
  expect(heard).toEqual(['list', 'home']);
});

test('Forward opens what Back has left, but nothing that the app has left by itself', () => {
  history.pushState({ id: 'receipt' });
  history.go(-2);
  passTime();
  press(1);
  press(2);
  passTime();
  expect([history.state?.id, heard]).toEqual(['list', ['list']]);

  press(-1);
  passTime();
  press(1);
  passTime();
  expect(heard).toEqual(['list', 'home', 'list']);
  history.pushState({ id: 'search' });
  press(-1);
  passTime();
  press(1);
  passTime();
  expect(history.state?.id).toBe('search');
});

test('Forward opens no page that was there before the app was loaded anew, and answers no dialog', () => {
  press(-1);
  passTime();
  stop();
  stop = watchSteps(navigator);
  forgetOtherPages();
  heard = [];
  const answer = jest.fn();
  const letGo = answerBack(answer);
  press(1);
  passTime();
  letGo();
  press(1);
  passTime();
  expect(answer).not.toHaveBeenCalled();
  expect([history.state?.id, heard]).toEqual(['list', []]);
});

test('from the first page after a sign-in Back leads out, past the pages of the sign-in', () => {
  forgetOtherPages();
  history.pushState({ id: 'profile' });
  press(-1);
  passTime();
  expect(heard).toEqual(['details']);
  press(-1);
  passTime();
  expect(history.index).toBe(0);
  // Whoever comes back finds the page that they left.
  press(1);
  passTime();
  expect(history.state?.id).toBe('details');
});

test.each(['pages are many', 'the app was loaded anew before the last of them'])(
  'where the browser has forgotten the app’s first pages, Back still works: %s',
  (situation) => {
    for (let page = 0; page < 60; page += 1) history.pushState({ id: `page ${page}` });
    history.pushState({ id: 'home' });
    if (situation !== 'pages are many') {
      history.pushState({ id: 'profile' });
      press(-1);
      passTime();
      stop();
      stop = watchSteps(navigator);
    }
    forgetOtherPages();
    heard = [];
    press(-1);
    passTime();
    expect([history.state?.id, heard]).toEqual(['home', []]);

    const answer = jest.fn();
    const letGo = answerBack(answer);
    press(-1);
    passTime();
    expect(answer).toHaveBeenCalledTimes(1);
    letGo();
    history.pushState({ id: 'profile' });
    press(-1);
    passTime();
    expect(heard).toEqual(['home']);
  },
);

test('every page notes the address that opened the app, also after a reload, until the visit is over', () => {
  expect(history.state?.start).toBe('https://app/link?code=1');
  stop();
  window.location.href = 'https://app/?2';
  stop = watchSteps(navigator);
  history.pushState({ id: 'receipt' });
  expect(history.state?.start).toBe('https://app/link?code=1');
  startAt('/link?code=2');
  history.pushState({ id: 'search' });
  expect(history.state?.start).toBe('https://app/link?code=2');
  turnPage({ type: 'pagehide' });
  startAt();
  expect(history.state?.start).toBe('https://app/link?code=2');
  turnPage({ type: 'pageshow' });
  startAt();
  expect(history.state).toMatchObject({ id: 'search', start: undefined });
  press(-1);
  passTime();
  history.replaceState({ id: 'home' });
  expect(history.state?.start).toBeUndefined();
});

test.each(['the app begins with them', 'a sign-in came before'])(
  'pages that opened together are left one by one, and only then the app: %s',
  (situation) => {
    if (situation === 'the app begins with them') {
      stop();
      history.notes = [null, null];
      history.index = 1;
      stop = watchSteps(navigator);
    }
    pagesBelow = 2;
    history.replaceState({ id: '2 below' });
    forgetOtherPages();
    for (const id of ['1 below', '0 below']) {
      press(-1);
      passTime();
      expect([history.state?.id, heard]).toEqual([id, []]);
    }
    press(-1);
    passTime();
    expect(history.index).toBe(0);
  },
);
