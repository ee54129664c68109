/*
 * Covers the dialogs through what a customer meets: buttons, texts, haptics and the phone's back
 * button. Speed bumps are raised from inside the real provider and store, while haptics, the
 * browser and the network are mocked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { config } from '@/core/settings/config';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { getNetworkState, onNetworkStateChange } from '@/platform/networkState';
import { Alert } from './Alert';
import { LockedAccountModal } from './LockedAccountModal';
import { SpeedBumpDialogProvider } from './SpeedBumpDialogProvider';
import { SpeedBumpModal, type SpeedBumpModalProps } from './SpeedBumpModal';
import { useNetworkConnectionModal } from './useNetworkConnectionModal';
import { type SpeedBump, useSpeedBumpDialog } from './useSpeedBumpDialog';

jest.mock('vantu-ui/haptics/triggerHaptic');
jest.mock('vantu-ui/browser/openUrlInBrowser');
jest.mock('@/platform/networkState');

/**
 * Set by `Screen` as it renders, so a test must call `renderScreen` before it can raise a speed
 * bump.
 */
let showDialog: (speedBump: SpeedBump) => void;

function Screen() {
  showDialog = useSpeedBumpDialog().showDialog;
  return null;
}

/**
 * Shared by the tests, so a departure in one still counts in the next; the provider compares
 * numbers and doesn't rely on starting from zero.
 */
const store = createStore();

const renderScreen = (content = <Screen />) =>
  renderInKit(
    <Provider store={store}>
      <SpeedBumpDialogProvider>{content}</SpeedBumpDialogProvider>
    </Provider>,
  );
const press = (button: string) => fireEvent.press(screen.getByTestId(button));
/**
 * Test ids in render order; the query returns an empty list, not an error, when no dialog is open.
 */
const buttons = () => screen.queryAllByRole('button').map(({ props }) => props.testID);

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls, which the assertions on whole call lists and on calls that didn't
  // happen depend on.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a speed bump needs no more than a header and a button', async () => {
  const { events } = await renderScreen();
  // The second button has a text but no `onPress`, and it is the handler that decides whether it
  // is rendered.
  await act(() =>
    showDialog({ header: 'Age limit', primaryButton: {}, secondaryButton: { text: 'No use' } }),
  );
  expect(screen.getByRole('button', { name: 'OK' })).toBeTruthy();
  expect(buttons()).toEqual(['speed-bump-dialog-confirm-button', 'speed-bump-dialog-close-button']);

  await press('speed-bump-dialog-confirm-button');
  expect(buttons()).toEqual([]);
  // No analytics were given, so the press is logged with the default pair.
  expect(events).toEqual([['GlobalSpeedBumpDialogPrimaryButton: Clicked', { label: 'Default' }]]);
});

test('a customer’s speed bump isn’t shown to the next one', async () => {
  await renderScreen();
  await act(() => showDialog({ header: 'Cancel this transfer?', primaryButton: {} }));
  await act(() => void store.dispatch(customerLeft()));
  expect(buttons()).toEqual([]);
  // Raised after the departure, this one carries the new number and shows.
  await act(() => showDialog({ header: 'Sign in with a code', primaryButton: {} }));
  expect(buttons()).not.toEqual([]);
});

test('a speed bump is hidden before its handler runs, which may raise the next', async () => {
  await renderScreen();
  const replaced = jest.fn();
  const onCloseButton = jest.fn();
  const next = { header: 'Second', primaryButton: {}, onCloseButton };
  await act(() => showDialog({ header: 'Replaced', primaryButton: { onPress: replaced } }));
  await act(() =>
    showDialog({
      header: 'First',
      primaryButton: {},
      secondaryButton: { onPress: () => showDialog(next) },
    }),
  );
  // No text was given for this button, so its label is the default.
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeTruthy();
  await press('speed-bump-dialog-cancel-button');
  // The press hid `First` and its handler raised this one; hiding after the handler would have
  // closed it again.
  expect(screen.getByText('Second')).toBeTruthy();

  await press('speed-bump-dialog-close-button');
  expect(screen.queryByText('Second')).toBeNull();
  expect(onCloseButton).toHaveBeenCalledTimes(1);
  // Its speed bump was overwritten before a button was pressed, so the handler is gone.
  expect(replaced).not.toHaveBeenCalled();
});

// The rows' handlers read `steps` when they run, so it may be declared further down and is emptied
// at the start of each case. Both `onClosePress` and `onRequestClose` take precedence over the
// last button.
test.each<[string, Partial<SpeedBumpModalProps>, string[]]>([
  ['does what the last button does', {}, ['stay']],
  ['does nothing while that rests', { secondaryButtonDisabled: true }, []],
  ['closes it where there is a cross', { onClosePress: () => steps.push('close') }, ['close']],
  [
    'does as told where the last button changes something',
    { onRequestClose: () => steps.push('keep') },
    ['keep'],
  ],
])('a phone’s back button on a question %s', async (_, props, expected) => {
  steps = [];
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await renderInKit(
    <SpeedBumpModal
      isVisible
      primaryButton="Leave"
      onPrimaryPress={() => steps.push('leave')}
      secondaryButton="Keep going"
      onSecondaryPress={() => steps.push('stay')}
      testID="question"
      {...props}
    />,
  );
  // Calls the handler registered last; its true tells React Native that the press was dealt with,
  // so the default back action doesn't follow.
  expect(listen.mock.lastCall?.[1]({ type: 'hardwareBackPress' } as never)).toBe(true);
  expect(steps).toEqual(expected);
});

let steps: string[];

test('an alert is felt each time it shows and lets the request id be copied', async () => {
  const alert = (isVisible: boolean) => (
    <Alert isVisible={isVisible} headerText="Declined" requestId="7c9e" isErrorHaptics />
  );
  const { rerender } = await renderInKit(alert(true));
  expect(screen.getByTestId('alert-request-id')).toHaveTextContent('Request ID: 7c9e');
  expect(screen.getByTestId('alert-request-id').props.selectable).toBe(true);
  // Hiding triggers nothing; the second haptic comes from showing the alert again.
  await rerender(alert(false));
  await rerender(alert(true));
  expect(jest.mocked(triggerHaptic).mock.calls).toEqual([
    ['notificationError'],
    ['notificationError'],
  ]);
});

test('a locked account leads to the support page, or closes for the chat', async () => {
  const steps: string[] = [];
  const modal = (showSupportInBrowser?: boolean) => (
    <LockedAccountModal
      isVisible
      showSupportInBrowser={showSupportInBrowser}
      onClosePress={() => steps.push('closed')}
      navigateToSupportChat={(origin) => steps.push(origin)}
    />
  );
  // Undefined lets the default of `showSupportInBrowser` apply, which is the page.
  const { rerender } = await renderInKit(modal());
  await press('locked-account-modal-primary-button');
  expect(openUrlInBrowser).toHaveBeenCalledWith(config.VANTU_SUPPORT_URL);
  expect(steps).toEqual([]);

  await rerender(modal(false));
  await press('locked-account-modal-primary-button');
  // The close handler runs before the one that opens the chat.
  expect(steps).toEqual(['closed', 'LOCKED_ACCOUNT_MODAL']);
});

function PayingScreen() {
  useNetworkConnectionModal({ header: 'You’re offline' });
  return null;
}

test('a lost connection is told once until the warning is dismissed', async () => {
  // An answer without `isInternetReachable` leaves the state unknown, which doesn't count as
  // offline.
  jest.mocked(getNetworkState).mockResolvedValue({});
  await renderScreen(<PayingScreen />);
  const turn = (isInternetReachable: boolean) =>
    act(() => jest.mocked(onNetworkStateChange).mock.lastCall?.[0]({ isInternetReachable }));
  const isWarned = () => screen.queryByText('You’re offline') !== null;
  expect(isWarned()).toBe(false);

  await turn(false);
  expect(isWarned()).toBe(true);
  await press('speed-bump-dialog-confirm-button');
  expect(isWarned()).toBe(false);

  // The hook reacts to a change of the value, so the connection has to come back before a new loss
  // can warn.
  await turn(true);
  await turn(false);
  expect(isWarned()).toBe(true);
});
