import { ThemeProvider } from '@shopify/restyle';
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { VANTU_THEME_CONFIG } from '../theme/vantuThemeConfig';
import { type Announce, useImperativeAccessibilityAnnouncement } from './AnnouncementContext';
import { AnnouncementProvider } from './AnnouncementProvider.web';

jest.mock('react-dom', () => ({ createPortal: (children: ReactNode) => children }));
jest.mock('../overlay/usePlaceAbovePage', () => ({ usePlaceAbovePage: () => {} }));

let announce: Announce;
function Speaker() {
  announce = useImperativeAccessibilityAnnouncement();
  return null;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <ThemeProvider theme={VANTU_THEME_CONFIG}>
      <AnnouncementProvider>
        <Speaker />
      </AnnouncementProvider>
    </ThemeProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a text stays in the live region for five seconds and can be said again within them', async () => {
  await act(() => announce('Saved', 'polite'));
  expect(screen.getByText('Saved').parent?.props['aria-live']).toBe('polite');

  await act(() => announce('Saved', 'polite'));
  expect(screen.getAllByText('Saved')).toHaveLength(2);

  await act(() => jest.advanceTimersByTime(4999));
  expect(screen.getAllByText('Saved')).toHaveLength(2);
  await act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Saved')).toBeNull();

  await act(() => announce('Saved'));
  expect(screen.getByText('Saved').parent?.props['aria-live']).toBe('assertive');
});

test('what is said in a row, and whatever falls silent meanwhile, leaves a text to be heard', async () => {
  await act(() => {
    announce('You sent $12.00 to Bob');
    announce('Loaded', 'polite');
    announce(' ');
    announce('Too much');
  });
  expect(screen.getByText('You sent $12.00 to Bob')).toBeTruthy();
  expect(screen.getByText('Loaded')).toBeTruthy();

  await act(() => announce(' ', 'assertive', 'Too much'));
  expect(screen.queryByText('Too much')).toBeNull();
  expect(screen.getByText('You sent $12.00 to Bob')).toBeTruthy();
});
