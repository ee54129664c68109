/*
 * Drives the loader and the wave through the real provider with fake timers, so delays can be
 * checked to the millisecond. Small components stand in for screens: mounting `Waiting` begins a
 * request and removing it ends one. A shared mock collects the announcements, whose order shows
 * when the loader began and really ended.
 */
import { ThemeProvider } from '@shopify/restyle';
import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { AnnouncementContext } from 'vantu-ui/accessibility/AnnouncementContext';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { VANTU_THEME_CONFIG } from 'vantu-ui/theme/vantuThemeConfig';
import { LoaderProvider } from './LoaderProvider';
import { useAsyncLoader } from './useAsyncLoader';
import { type LoaderOptions, useLoader, useWaveLoader } from './useLoader';

// Under a test runner the real delay is 0, which would leave no handover between screens to
// observe.
jest.mock('./hideLoaderDelay', () => ({ HIDE_LOADER_DELAY_MS: 500 }));

const announce = jest.fn();
/**
 * Made once, so the context value keeps its identity over rerenders.
 */
const announcer = { announce };
const BACKDROP = 'fullscreen-loader-backdrop';

function Waiting(options: LoaderOptions & { isLoading?: boolean }) {
  useLoader({ isLoading: true, ...options });
  return null;
}

let submit: (amount: number) => Promise<void>;
const decline = (amount: number) => Promise.reject(new Error(`declined ${amount}`));

function Submitting() {
  // Handed out during render, so a test can call the wrapped task from outside the component.
  submit = useAsyncLoader(decline);
  return null;
}

const app = (children: ReactNode) => (
  <AnnouncementContext value={announcer}>
    <LoaderProvider>{children}</LoaderProvider>
  </AnnouncementContext>
);

const passTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = () => screen.queryByTestId(BACKDROP) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
});
afterEach(() => jest.useRealTimers());

test('the strongest backdrop asked for wins, and the last request ends the loader after a while', async () => {
  const opaque = <Waiting key="opaque" variant="opaque" loadingText={{ title: 'Paying' }} />;
  const { rerender } = await renderInKit(app([<Waiting key="other" />, opaque]));
  const shade = () => screen.getByTestId(`${BACKDROP}-container`).parent?.children[0];
  expect(shade()).toHaveStyle({ opacity: 1 });

  // The opaque request ends after ten steps of 50 ms. At 499 ms it still counts; at 500 ms its
  // count falls to 0 and the translucent request, the default kind, sets the backdrop.
  await rerender(app([<Waiting key="other" />]));
  await passTime(499);
  expect(shade()).toHaveStyle({ opacity: 1 });
  await passTime(1);
  expect(shade()).toHaveStyle({ opacity: 0.6 });

  // The new request begins before the old one's 500 ms are over, so the count goes from 2 to 1 and
  // never reaches 0. That is why "Loaded" isn't announced.
  await rerender(app([<Waiting key="next" />]));
  await passTime(10_000);
  expect(isShown()).toBe(true);
  expect(announce).not.toHaveBeenCalledWith('Loaded', 'polite');

  await rerender(app([]));
  await passTime(500);
  expect(isShown()).toBe(false);
  // "Paying, " ends in a comma because the missing subtitle is read as empty text. Falling back to
  // a weaker backdrop announces nothing.
  expect(announce.mock.calls).toEqual([
    ['Loading'],
    ['Paying, '],
    ['Loading'],
    ['Loaded', 'polite'],
  ]);
});

test('it doesn’t stay over a page that says how it ended, but does while that leads to another', async () => {
  const ending = <Confirmation key="ending" icon="GenericCheckCircle" title="Your loan is ready" />;
  const { rerender } = await renderInKit(app([<Waiting key="first" />]));
  await rerender(app([ending, <Waiting key="its own" />]));
  await passTime(1000);
  expect(isShown()).toBe(true);
  await rerender(app([ending]));
  // One 50 ms step is enough here, because an ending newer than the last request cuts the 500 ms
  // short.
  await passTime(50);
  expect(isShown()).toBe(false);

  // This request begins when the page has already told of its ending. That ending isn't newer than
  // the request, so the full delay applies.
  await rerender(app([ending, <Waiting key="next" />]));
  await rerender(app([ending]));
  await passTime(499);
  expect(isShown()).toBe(true);
  // Comes 1 ms before the previous request runs out, so the loader is handed over and stays.
  await rerender(app([<Waiting key="last" />]));
  await passTime(1000);
  expect(isShown()).toBe(true);
  expect(announce.mock.calls).toEqual([
    ['Loading'],
    ['Loading'],
    ['Loaded', 'polite'],
    ['Loading'],
    ['Loading'],
  ]);
});

test('while it shows, the back button does nothing; a failed task ends it and still fails', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await renderInKit(app(<Submitting />));
  let outcome: Promise<unknown> = Promise.resolve();
  await act(() => {
    // The rejection is caught at once and turned into its message, so it can be compared later
    // without counting as unhandled.
    outcome = submit(5).catch((error: Error) => error.message);
  });
  expect(isShown()).toBe(true);
  // Returning true tells the platform that the press has been dealt with, so it goes no further.
  expect(listen.mock.lastCall?.[1]({ type: 'hardwareBackPress' } as never)).toBe(true);

  expect(await outcome).toBe('declined 5');
  // A failed task ends its request with the same delay as one that succeeds.
  await passTime(500);
  expect(isShown()).toBe(false);
});

test('the wave covers the app until the screen behind it has moved on', async () => {
  const { result } = await renderHook(useWaveLoader, {
    wrapper: ({ children }: PropsWithChildren) => (
      <ThemeProvider theme={VANTU_THEME_CONFIG}>{app(children)}</ThemeProvider>
    ),
  });
  // Can be taken once, since the wave's functions keep their identity while its state changes.
  const wave = result.current;
  const isCovered = () => screen.queryByTestId('wave-loader') !== null;
  await act(() => wave.showWaveLoader({ color: 'accentA', loadingText: 'Deciding' }));
  expect(screen.getByText('Deciding')).toBeTruthy();

  // Noted inside the callback, which must run while the wave still covers the app. Taking the wave
  // away first would record false and let the old screen show.
  const wasCovered: boolean[] = [];
  await act(() => wave.hideWaveLoader(() => wasCovered.push(isCovered())));
  await passTime(0);
  expect(wasCovered).toEqual([true]);
  expect(isCovered()).toBe(false);
});
