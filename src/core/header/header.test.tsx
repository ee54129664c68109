import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Text } from 'vantu-ui/atoms/Text';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { useHoldPage } from '@/core/loader/useHoldPage';
import { createStore } from '@/core/store/createStore';
import {
  baseActionSheetNavigationHeaderOptions,
  baseNavigationHeaderOptionsWithCloseButton,
  closeButtonHeader,
  closeButtonHeaderWithAction,
  closeButtonHeaderWithCustomPress,
} from './closeButtonHeaders';
import { createNavigationCashAdvanceCloseButton } from './confirmingCloseButtons';
import {
  baseNavigationHeaderOptions,
  type HeaderRendererProps,
  renderNavigationHeader,
  type ScreenOptions,
} from './navigationHeader';
import { renderL1Header } from './renderL1Header';
import { renderL2ProductHeader } from './secondLevelHeaders';

const parent = { canGoBack: () => true, goBack: jest.fn(), getParent: () => undefined };
const navigation = {
  canGoBack: () => true,
  goBack: jest.fn(),
  popToTop: jest.fn(),
  getParent: () => parent,
};
const onPress = jest.fn();

beforeEach(() => jest.clearAllMocks());

const screenWith = (options: ScreenOptions, hasBackRoute: boolean) =>
  ({
    navigation,
    route: { key: 'pay', name: 'Pay' },
    options,
    back: hasBackRoute ? { title: 'Home', href: undefined } : undefined,
  }) as unknown as HeaderRendererProps;

const right: ScreenOptions['headerRight'] = ({ canGoBack }) => <Text>{`right ${canGoBack}`}</Text>;
const PAY: ScreenOptions = { title: 'Pay', headerRight: right };

const show = (header: ReactNode) =>
  renderInKit(<Provider store={createStore()}>{header}</Provider>);

/** What a header offers, in the order it stands there. */
const shown = () =>
  [
    screen.queryAllByTestId('navigation-header-back-container').length > 0 && 'back',
    screen.queryByText('Pay') && 'Pay',
    screen.queryByText('1 of 3') && '1 of 3',
    screen.queryByText(/^right/)?.children[0],
    screen.queryByTestId('close-nav-icon') && 'close',
  ].filter(Boolean);

type Renderer = (props: HeaderRendererProps) => ReactNode;

test.each<[string, Renderer, ScreenOptions, boolean, unknown[]]>([
  ['base', baseNavigationHeaderOptions, PAY, true, ['back', 'Pay', 'right true']],
  ['base, first screen', baseNavigationHeaderOptions, PAY, false, ['Pay', 'right false']],
  [
    'base, back hidden',
    baseNavigationHeaderOptions,
    { ...PAY, headerBackVisible: false },
    true,
    ['Pay', 'right true'],
  ],
  ['base, no header', baseNavigationHeaderOptions, { ...PAY, headerShown: false }, true, []],
  [
    'base, subtitle',
    baseNavigationHeaderOptions,
    { title: 'Pay', subtitle: '1 of 3' },
    false,
    ['Pay', '1 of 3'],
  ],
  [
    'base, subtitle that is no text',
    baseNavigationHeaderOptions,
    { title: 'Pay', subtitle: 13 },
    false,
    ['Pay'],
  ],
  [
    'base with close',
    baseNavigationHeaderOptionsWithCloseButton,
    PAY,
    true,
    ['back', 'Pay', 'right true', 'close'],
  ],
  ['close', closeButtonHeader, PAY, true, ['Pay', 'close']],
  ['close with press', closeButtonHeaderWithCustomPress({ onPress }), PAY, true, ['Pay', 'close']],
  [
    'close with press and back',
    closeButtonHeaderWithCustomPress({ onPress, showHeaderLeft: true }),
    PAY,
    true,
    ['back', 'Pay', 'close'],
  ],
  ['in a sheet', baseActionSheetNavigationHeaderOptions(onPress), PAY, false, ['Pay', 'close']],
  ['first level', renderL1Header, PAY, true, ['Pay', 'right false']],
  ['second level', renderL2ProductHeader, PAY, true, ['back', 'Pay', 'right false']],
])('the header "%s" shows what belongs on it', async (_, render, options, hasBack, expected) => {
  await show(render(screenWith(options, hasBack)));
  expect(shown()).toEqual(expected);
});

test('a transparent header without a title shows no logo', async () => {
  await show(baseNavigationHeaderOptions(screenWith({ headerTransparent: true }, false)));
  expect(screen.queryByTestId('nav-header-vantu-logo')).toBeNull();
});

test('a close button takes the step its header names', async () => {
  await show(closeButtonHeaderWithAction('go-back')(screenWith(PAY, true)));
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(navigation.popToTop).not.toHaveBeenCalled();
});

function Sender({ isSending }: { isSending: boolean }) {
  useHoldPage(isSending);
  return null;
}

test.each<[string, Renderer]>([
  ['base', baseNavigationHeaderOptionsWithCloseButton],
  ['second level', renderL2ProductHeader],
])('the header "%s" leads nowhere while its page waits for what it has sent', async (_, render) => {
  const page = (isSending: boolean) => (
    <Provider store={createStore()}>
      <Sender isSending={isSending} />
      {render(screenWith(PAY, true))}
    </Provider>
  );
  const { rerender } = await renderInKit(page(true));
  const steps = () => navigation.goBack.mock.calls.length + parent.goBack.mock.calls.length;
  const buttons = screen.getAllByRole('button');
  for (const button of buttons) await fireEvent.press(button);
  expect(steps()).toBe(0);
  await rerender(page(false));
  for (const button of buttons) await fireEvent.press(button);
  expect(steps()).toBe(buttons.length);
});

test('closing a cash advance leaves it only after a yes', async () => {
  const showDialog = jest.fn();
  const close = createNavigationCashAdvanceCloseButton({ navigation, showDialog });
  await show(close());
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const [{ primaryButton, secondaryButton }] = showDialog.mock.calls[0];
  expect(primaryButton.onPress).toBeUndefined();
  expect(parent.goBack).not.toHaveBeenCalled();
  secondaryButton.onPress();
  expect(parent.goBack).toHaveBeenCalledTimes(1);
});

test('the welcome offer stands under the headers that ask for it', async () => {
  await show(renderNavigationHeader({ title: 'Pay', showDeals: true }));
  expect(await screen.findByTestId('tamlo-deal-banner-banner-text')).toBeVisible();
});
