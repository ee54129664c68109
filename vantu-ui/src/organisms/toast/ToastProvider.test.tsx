import { act, screen } from '@testing-library/react-native';
import {
  createGestureController,
  getByGestureTestId,
} from 'react-native-gesture-handler/jest-utils';
import { renderInKit } from '../../testing/renderInKit';
import { Toast } from './Toast';
import { ToastProvider } from './ToastProvider';
import { type ToastOptions, type ToastService, useToast } from './useToast';

let toast: ToastService;

function Screen() {
  toast = useToast();
  return null;
}

const renderScreen = () =>
  renderInKit(
    <ToastProvider>
      <Screen />
    </ToastProvider>,
  );
const headers = () =>
  screen
    .queryAllByTestId('global-toast-header', { includeHiddenElements: true })
    .map(({ children }) => children[0]);
const passTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const gesture = (name: string) =>
  createGestureController<Record<string, unknown>>(getByGestureTestId(`pay-${name}`) as never);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('toasts stand together, each for its own time, and only the newest is read out', async () => {
  await renderScreen();
  await act(() => {
    toast.show({ header: 'Saved', duration: 2 });
    toast.show({ header: 'Next screen', duration: 2, delay: 1000 });
    toast.show({ header: 'Message', autoHide: false });
  });
  expect(headers()).toEqual(['Saved', 'Message']);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByText('Message')).toBeTruthy();

  await passTime(2000);
  expect(headers()).toEqual(['Next screen', 'Message']);
  await passTime(60_000);
  expect(headers()).toEqual(['Message']);
});

test('a toast that takes the focus also says what it cuts off', async () => {
  await renderScreen();
  const sent = { header: 'Money sent', subheader: 'You sent $12.00 to Bob.', duration: 60 };
  const show = async (options: ToastOptions) => {
    await act(() => void toast.show(options));
    return screen.getByLabelText(/./).props.accessibilityLabel;
  };
  // What the toasts of other tests say has been heard.
  await passTime(60_000);
  expect(await show(sent)).toBe('Money sent. You sent $12.00 to Bob.');
  await passTime(500);
  expect(await show({ header: 'Points earned: 500' })).toBe(
    'Money sent. You sent $12.00 to Bob. Points earned: 500',
  );
  // By then it was heard. Once more, it might be taken for another payment.
  await passTime(3500);
  expect(await show({ header: 'You’re offline' })).toBe('Points earned: 500. You’re offline');
  await passTime(4000);
  expect(await show({ header: 'You’re offline' })).toBe('You’re offline');
  expect(await show({ header: 'You’re offline' })).toBe('You’re offline');
});

test('leaving a screen closes the toasts that belong to it; closing twice does no harm', async () => {
  await renderScreen();
  let id = '';
  await act(() => {
    id = toast.show({ header: 'Stays' });
    toast.show({ header: 'Belongs here', closeOnNavigate: true });
  });
  await act(() => toast.closeOnNavStateChange());
  expect(headers()).toEqual(['Stays']);
  await act(() => toast.close(id));
  await act(() => toast.close(id));
  expect(headers()).toEqual([]);
});

test.each([
  ['a swipe up', true, -5, 'Paid: Dismissed'],
  ['a swipe down', true, 5, 'Paid: Clicked'],
  ['a swipe up on a toast that takes none', false, -5, 'Paid: Clicked'],
])('%s, then a tap: one of them counts', async (_, swipeEnabled, translationY, event) => {
  const { events } = await renderInKit(
    <Toast
      id="1"
      header="Paid"
      analytics={['Paid']}
      swipeEnabled={swipeEnabled}
      onClose={() => {}}
      testID="pay"
    />,
  );
  await act(() => {
    const swipe = gesture('swipe');
    swipe.begin();
    swipe.activate({ translationY, velocityY: 0, numberOfPointers: 1 });
    swipe.end();
  });
  await act(() => {
    const tap = gesture('tap');
    tap.begin();
    tap.activate();
    tap.end();
  });
  expect(events).toEqual([[event, {}]]);
});
