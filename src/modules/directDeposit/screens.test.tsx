/*
 * Builds the header that the DirectDeposit options describe, presses its close button and checks
 * where that leads. The navigation objects are hand-made, and every way out of them reports to one
 * spy, so each case compares a single recorded place.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import {
  baseNavigationHeaderOptions,
  type HeaderRendererProps,
} from '@/core/header/navigationHeader';
import { createStore } from '@/core/store/createStore';
import type { DirectDepositParams } from './routes';
import { directDepositScreens } from './screens';

const left = jest.fn();
/**
 * Stands for the navigator around the flow. It owns the Landing route and has no parent, so a
 * climb through the navigators ends here.
 */
const parent = {
  canGoBack: () => true,
  goBack: () => left('the flow'),
  getState: () => ({ routeNames: ['Landing'] }),
  getParent: () => undefined,
};
const navigation = {
  canGoBack: () => true,
  goBack: () => left('the page'),
  // Keeps only the payload, because the discover case is judged by the target's name and params.
  dispatch: ({ payload }: { payload?: object }) => left(payload),
  getState: () => ({ routeNames: ['DirectDeposit'] }),
  getParent: () => parent,
};
const DISCOVER = { screen: 'VantuUpsTab', params: { screen: 'Discover' } };

beforeEach(() => left.mockClear());

test.each<[string, DirectDepositParams | undefined, boolean, unknown]>([
  ['on its own', undefined, false, 'the page'],
  ['within a flow', { isChildFlow: true }, true, 'the flow'],
  ['for a new account', { isChildFlow: true, isPostBankingOnboarding: true }, false, 'the flow'],
  [
    'for an offer on the discover tab',
    { isChildFlow: true, goHomeTab: 'Discover' },
    true,
    expect.objectContaining({ name: 'Landing', params: DISCOVER }),
  ],
])('%s, closing the page leaves the right place', async (_, params, hasWayBack, place) => {
  const options = directDepositScreens.DirectDeposit.options({ navigation, route: { params } });
  // Only the page on its own is given a header by directDepositOptions; options without one are
  // drawn by the base header.
  const header = (options.header ??
    baseNavigationHeaderOptions) as typeof baseNavigationHeaderOptions;
  const props = { navigation, options, back: { title: 'Home' } } as unknown as HeaderRendererProps;
  await renderInKit(<Provider store={createStore()}>{header(props)}</Provider>);

  // A query that may find nothing is needed, since two cases expect no way back, even though the
  // props offer one.
  expect(screen.queryAllByTestId('navigation-header-back-container')).toHaveLength(
    hasWayBack ? 1 : 0,
  );
  await fireEvent.press(screen.getByTestId('close-nav-icon'));
  // Comparing the whole list of calls also proves that closing left just once.
  expect(left.mock.calls).toEqual([[place]]);
});
