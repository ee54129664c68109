import { ThemeProvider } from '@shopify/restyle';
import { act, render, screen } from '@testing-library/react-native';
import { VANTU_THEME_CONFIG } from '../theme/vantuThemeConfig';
import { type Announce, useImperativeAccessibilityAnnouncement } from './AnnouncementContext';
import { AnnouncementProvider } from './AnnouncementProvider.web';

let announce: Announce;
function Speaker() {
  announce = useImperativeAccessibilityAnnouncement();
  return null;
}

test('a text stays in the live region for five seconds and can be said again within them', async () => {
  jest.useFakeTimers();
  await render(
    <ThemeProvider theme={VANTU_THEME_CONFIG}>
      <AnnouncementProvider>
        <Speaker />
      </AnnouncementProvider>
    </ThemeProvider>,
  );
  await act(() => announce('Saved', 'polite'));
  expect(screen.getByText('Saved').parent?.props['aria-live']).toBe('polite');

  const first = screen.getByText('Saved');
  await act(() => announce('Saved', 'polite'));
  expect(screen.getByText('Saved')).not.toBe(first);

  await act(() => jest.advanceTimersByTime(4999));
  expect(screen.getByText('Saved')).toBeTruthy();
  await act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Saved')).toBeNull();

  await act(() => announce('Saved'));
  expect(screen.getByText('Saved').parent?.props['aria-live']).toBe('assertive');
  jest.useRealTimers();
});
