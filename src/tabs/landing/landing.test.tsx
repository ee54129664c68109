/*
 * Checks the choice of tabs, the screen names reported for the cash-control button, and the
 * rendered bar. The first two are plain functions run through tables of cases. For the bar, a
 * helper renders it with a handmade navigator state and a session that has loaded, then returns
 * the navigation mocks and the labels of its controls.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { type SessionManager, SessionManagerContext } from '@/core/signIn/SessionManager';
import { createStore } from '@/core/store/createStore';
import { setPollAvailable } from '@/core/store/slices/appSlice';
import { useCanUserViewCashControl } from '@/domain/cashControl/useCanUserViewCashControl';
import { CustomTabBar, getScreenForCashControl } from './CustomTabBar';
import { chooseTabs } from './useTabPermissions';

// Jest lifts these mocks above the imports, so the bar already loads with them.
jest.mock('@/core/navigation/useOpenRoute', () => ({ useOpener: () => () => undefined }));
// Has no fixed answer here; showBar sets one before it renders.
jest.mock('@/domain/cashControl/useCanUserViewCashControl');
jest.mock('@/tabs/cashControl/menu/CashControlMenuSheetV2', () => ({
  CashControlMenuSheetV2: () => null,
}));
jest.mock('@/core/hooks/useHasComeToRest', () => ({ useHasComeToRest: () => false }));

/**
 * A customer without limits. The cases below name only what differs from this.
 */
const ALL = {
  showHomeTab: true,
  showVantuUpsTab: true,
  showWalletTab: true,
  showProfileTab: true,
  showRestrictedTabs: false,
  showNoTabs: false,
};
/**
 * The order counts, as the results are compared as lists.
 */
const FOUR = ['HomeTab', 'VantuUpsTab', 'WalletTab', 'ProfileTab'];

// The two kinds of restriction differ in the home tab: showRestrictedTabs alone leaves it,
// showNoTabs removes it as well.
test.each<[string, Partial<typeof ALL>, string[]]>([
  ['everything', {}, FOUR],
  ['a wallet without a home', { showHomeTab: false }, FOUR.slice(1)],
  ['a restricted account', { showRestrictedTabs: true }, ['HomeTab', 'ProfileTab']],
  ['a restricted profile', { showRestrictedTabs: true, showNoTabs: true }, ['ProfileTab']],
])('tabs of a customer with %s', (_, changes, expected) => {
  expect(chooseTabs({ ...ALL, ...changes })).toEqual(expected);
});

/**
 * Screens are given from the bottom of the stack to the top, so the last one is the one reported.
 */
const home = (...screens: string[]) => ({
  name: 'HomeTab',
  state: { routes: screens.map((name) => ({ name })) },
});

// The first case has no nested state and falls back to the tab's own name. PayLaterScreen stands
// for a screen that has no entry in the table.
test.each([
  [{ name: 'HomeTab' }, 'Balance Tab'],
  [home('Balance'), 'Balance Tab'],
  [home('Balance', 'Banking'), 'Banking Screen'],
  [home('Balance', 'PayLaterScreen'), 'Unknown Screen'],
  [{ name: 'WalletTab' }, 'Wallet Tab'],
])('%j is reported as %s', (route, expected) => {
  expect(getScreenForCashControl({ index: 0, routes: [route] })).toBe(expected);
});

async function showBar(
  names: string[],
  { index = 0, hasCashControl = true, hasPoll = false } = {},
) {
  jest.mocked(useCanUserViewCashControl).mockReturnValue(hasCashControl);
  // A press reads defaultPrevented from the result, so a mock that returned nothing would make it
  // throw.
  const emit = jest.fn(() => ({ defaultPrevented: false }));
  const navigate = jest.fn();
  // The cast is needed because only the props that the bar reads are filled in.
  const props = {
    state: { index, routes: names.map((name) => ({ name, key: `${name}-key` })) },
    navigation: { emit, navigate },
  } as unknown as BottomTabBarProps;
  const store = createStore();
  // Dispatched before the render, so the bar shows the poll from the start.
  store.dispatch(setPollAvailable(hasPoll));
  await renderInKit(
    <Provider store={store}>
      <SessionManagerContext value={{ isLoading: false } as SessionManager}>
        <CustomTabBar {...props} />
      </SessionManagerContext>
    </Provider>,
  );
  // The controls come in the order of the tree, which is how the tests see where the button
  // stands. The anchors in the pattern keep out the role 'tablist'. The labels are read once,
  // right after the render.
  const controls = screen
    .getAllByRole(/^(tab|button)$/)
    .map((control) => control.props.accessibilityLabel);
  return { emit, navigate, controls };
}

// 'Move money' is the cash-control button. With three tabs it follows Profile, because the bar is
// split only when there are exactly four.
test.each<[string, string[], boolean, string[]]>([
  ['in the middle of four', FOUR, true, ['Home', 'Discover', 'Move money', 'Wallet', 'Profile']],
  [
    'at the end of three',
    ['HomeTab', 'VantuUpsTab', 'ProfileTab'],
    true,
    ['Home', 'Discover', 'Profile', 'Move money'],
  ],
  ['nowhere without the account', FOUR, false, ['Home', 'Discover', 'Wallet', 'Profile']],
])('the button that moves money stands %s', async (_, names, hasCashControl, expected) => {
  const { controls } = await showBar(names, { hasCashControl });
  expect(controls).toEqual(expected);
});

test('a poll is news on the Discover tab', async () => {
  const { controls } = await showBar(FOUR, { hasPoll: true });
  // The label 'Discover' is set into the string for tabs with a badge.
  expect(controls).toContain('Discover, something new');
  expect(screen.getByTestId('vantuups-tab-badge')).toBeTruthy();
});

test('a press opens another tab, unless someone else takes it', async () => {
  // Index 2 is Wallet, which lies in the second section, so this also covers the offset of that
  // section.
  const { emit, navigate } = await showBar(FOUR, { index: 2 });
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', 'Wallet');

  await userEvent.press(screen.getByRole('tab', { name: 'Wallet' }));
  expect(emit).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'tabPress', target: 'WalletTab-key' }),
  );
  // A press on the open tab is announced but doesn't navigate.
  expect(navigate).not.toHaveBeenCalled();

  // Holds for one press only: the first on Profile is stopped, and the next gets the default
  // answer again and navigates.
  emit.mockReturnValueOnce({ defaultPrevented: true });
  await userEvent.press(screen.getByRole('tab', { name: 'Profile' }));
  expect(navigate).not.toHaveBeenCalled();

  await userEvent.press(screen.getByRole('tab', { name: 'Profile' }));
  expect(navigate).toHaveBeenCalledWith('ProfileTab');
});
