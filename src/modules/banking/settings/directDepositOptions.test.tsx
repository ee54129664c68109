/*
 * Presses the close button that the direct deposit options put in the header and checks which way
 * out it takes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { directDepositOptions } from './directDepositOptions';

/**
 * Records the name of the exit taken, which the expectation compares.
 */
const left = jest.fn();
/**
 * The stack holds 'menu' below 'deposit', so a route keyed 'menu' is its first page.
 */
const navigation = {
  canGoBack: () => true,
  goBack: () => left('the page'),
  popToTop: () => left('to the first page'),
  getParent: () => ({ ...navigation, goBack: () => left('the settings') }),
  getState: () => ({ routes: [{ key: 'menu' }, { key: 'deposit' }] }),
};

test.each([
  ['from the menu', 'deposit', undefined, undefined],
  ['within another flow', 'deposit', { isChildFlow: true }, 'to the first page'],
  ['as its first page', 'menu', { isChildFlow: true }, 'the settings'],
  ['as a page of its own', 'deposit', { isChildFlow: true, isModal: true }, 'the settings'],
])('direct deposit opened %s is closed where it should be', async (_, key, params, place) => {
  // The mock is shared by all cases.
  left.mockClear();
  const { headerRight } = directDepositOptions.DirectDeposit({
    navigation,
    route: { key, params },
  });
  await renderInKit(<Box>{headerRight?.({})}</Box>);
  const close = screen.queryByTestId('close-nav-icon');
  // Opened from the menu, the page has no close button, so no exit may be recorded.
  if (close) await fireEvent.press(close);
  expect(left.mock.calls.flat()).toEqual(place ? [place] : []);
});
