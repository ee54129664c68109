import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from '../../atoms/Text';
import { renderInKit } from '../../testing/renderInKit';
import { NavigationHeader, type NavigationHeaderProps } from './NavigationHeader';

const left = <Text>left</Text>;

test.each<[string, NavigationHeaderProps, boolean]>([
  ['without a title', {}, true],
  ['with a title', { title: 'Pay' }, false],
  ['with an empty title', { title: ' ' }, false],
  ['with a node on the left', { headerLeft: left }, false],
])('shows the logo only where nothing else names the screen: %s', async (_, props, hasLogo) => {
  await renderInKit(<NavigationHeader {...props} />);
  expect(screen.queryAllByTestId('nav-header-vantu-logo').length > 0).toBe(hasLogo);
});

test('an empty title is hidden from screen readers, a real one is a header', async () => {
  await renderInKit(<NavigationHeader title=" " />);
  expect(screen.queryByRole('header')).toBeNull();
  await renderInKit(<NavigationHeader title="Pay" subtitle="Step 1" />);
  expect(screen.getByRole('header').props.testID).toBe('Pay-nav-header-title');
  expect(screen.getByTestId('nav-header-subtitle')).toHaveTextContent('Step 1');
});

test('a cross goes back as the chevron does', async () => {
  const goBack = jest.fn();
  await renderInKit(<NavigationHeader title="Pay" canGoBack crossAsBack goBack={goBack} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a render function for the title gets the texts', async () => {
  await renderInKit(
    <NavigationHeader
      subtitle="sub"
      isBottomSheet
      headerTitle={(title) => <Text>{JSON.stringify(title)}</Text>}
    />,
  );
  expect(screen.getByText('{"children":"","subtitle":"sub","shouldDelayFocus":true}')).toBeTruthy();
});
