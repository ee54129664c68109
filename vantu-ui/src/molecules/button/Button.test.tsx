import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInKit } from '../../testing/renderInKit';
import { VANTU_THEME_CONFIG } from '../../theme/vantuThemeConfig';
import { Button } from './Button';
import { IconButton } from './IconButton';

const LABEL = 'Pay';
const { colors, iconSize } = VANTU_THEME_CONFIG;
const styleOf = (element: { props: Record<string, unknown> } | null) =>
  StyleSheet.flatten(element?.props.style as object) as Record<string, unknown>;

/** The nearest box around the label that has a colour of its own. */
function boxColor() {
  let element = screen.getByTestId('pay-text').parent;
  while (element && !styleOf(element)?.backgroundColor) element = element.parent;
  return element && styleOf(element).backgroundColor;
}

test.each([
  ['primary', 'productCashDark', colors.productCashDark, colors.productCashExtraLight],
  ['secondary', 'productLoans', colors.productLoansExtraDark, colors.productLoansExtraLight],
  ['tertiary', 'productLoans', null, colors.productLoansPrimary],
  ['banner', 'productCash', colors.productCashExtraDark, colors.productCashExtraLight],
] as const)('a %s button in %s', async (variant, color, box, label) => {
  const warn = jest.spyOn(console, 'warn');
  await renderInKit(
    <Button variant={variant} color={color} onPress={() => {}} testID="pay">
      {LABEL}
    </Button>,
  );
  expect(boxColor()).toBe(box);
  expect(styleOf(screen.getByTestId('pay-text')).color).toBe(label);
  expect(warn).not.toHaveBeenCalled();
});

test.each([
  ['secondary', 'productCashDark'],
  ['tertiary', 'gray'],
  ['banner', 'black'],
] as const)('a %s button refuses %s and stays uncoloured', async (variant, color) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await renderInKit(
    <Button variant={variant} color={color} loading onPress={() => {}} testID="pay">
      {LABEL}
    </Button>,
  );
  expect(boxColor()).toBeNull();
  expect(warn).toHaveBeenCalledWith(
    `ButtonText: The color ${color} is not valid for the \u001b[33m ${variant} \u001b[0m variant. Please use a different color.`,
  );
  warn.mockRestore();
});

test('a loading button keeps its label in place unseen and takes no presses', async () => {
  const onPress = jest.fn();
  const { events } = await renderInKit(
    <Button loading disabled analytics={['Pay']} onPress={onPress} testID="pay">
      {LABEL}
    </Button>,
  );
  expect(styleOf(screen.getByTestId('pay-text')).opacity).toBe(0);
  expect(styleOf(screen.getByTestId('pay-loader')).height).toBe(20);
  await fireEvent.press(screen.getByRole('button', { name: 'Pay', busy: true }));
  expect(onPress).not.toHaveBeenCalled();
  expect(events).toEqual([]);
});

test('an icon button is as large as its icon, and its caller has the last word', async () => {
  await renderInKit(
    <IconButton icon="GenericClose" iconSize="l" backgroundColor="accentA" onPress={() => {}} />,
  );
  expect(styleOf(screen.getByRole('button'))).toMatchObject({
    ...iconSize.l,
    backgroundColor: colors.accentA,
  });
});
