/*
 * Presses the page's button under each of three systems, and checks which store is opened and that
 * the page is left once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { useGetBaseOs } from '@/core/device/useGetBaseOs';
import { config } from '@/core/settings/config';
import { FinishInAppPage } from './FinishInAppPage';

const mockOpen = jest.fn();
// Jest lifts this above `mockOpen`, so the arrow looks the mock up only when it is called.
jest.mock('vantu-ui/browser/openUrlInBrowser', () => ({
  openUrlWithTarget: (...opened: unknown[]) => mockOpen(...opened),
}));
// `BaseOS` stays real, since the page compares the answer of the hook with it.
jest.mock('@/core/device/useGetBaseOs', () => ({
  ...jest.requireActual('@/core/device/useGetBaseOs'),
  useGetBaseOs: jest.fn(),
}));

test.each([
  ['ANDROID', config.VANTU_GOOGLE_PLAY_STORE_URL],
  ['IOS', config.VANTU_APPLE_APP_STORE_URL],
  ['OTHER', config.VANTU_APPLE_APP_STORE_URL],
] as const)('on %s the app is got at %s', async (os, store) => {
  jest.mocked(useGetBaseOs).mockReturnValue(os);
  const onLeave = jest.fn();
  await renderInKit(<FinishInAppPage onLeave={onLeave} />);
  await fireEvent.press(screen.getByTestId('identity-verification-soft-stepup-button'));
  expect(mockOpen).toHaveBeenLastCalledWith(store, '_blank');
  expect(onLeave).toHaveBeenCalledTimes(1);
});
