import { screen, userEvent } from '@testing-library/react-native';
import { ProductProvider } from '../../organisms/interstitial/ProductProvider';
import { renderInKit } from '../../testing/renderInKit';
import { calculateEllipseSize } from './GradientOfferCard';
import { InterstitialScreen } from './InterstitialScreen';
import { LowContentInterstitialTemplate } from './LowContentInterstitialTemplate';
import { getProductArrows } from './productArrows';
import { ScrollIndicator } from './ScrollIndicator';
import { SwipeItem } from './SwipeItem';

test.each([
  [358, { width: 662, height: 626, x: -152, y: -179, centerX: 179, centerY: 134 }],
  [0, { width: 0, height: 0, x: 0, y: 0, centerX: 0, centerY: 0 }],
])('the glow of a card %s wide', (width, expected) => {
  // Adding zero makes a negative zero a plain one.
  const glow = Object.entries(calculateEllipseSize(width)).map(([key, value]) => [key, value + 0]);
  expect(Object.fromEntries(glow)).toEqual(expected);
});

test('products without arrows of their own show those of the brand', () => {
  expect(getProductArrows('RoundUps')).toBe(getProductArrows('Brand'));
  expect(getProductArrows('Loans')).toBe(getProductArrows('CreditScore'));
  expect(getProductArrows('Loans')).not.toBe(getProductArrows('Brand'));
});

test('more to see is told in words, or else by arrows', async () => {
  await renderInKit(
    <ProductProvider product="Wireless">
      <ScrollIndicator title="How it works" testID="words" />
      <ScrollIndicator testID="arrows" />
    </ProductProvider>,
  );
  const hidden = { includeHiddenElements: true };
  expect(screen.getByText('How it works')).toBeOnTheScreen();
  expect(screen.queryByTestId('words-animated-arrows', hidden)).toBeNull();
  expect(screen.getByTestId('arrows-animated-arrows', hidden)).toBeOnTheScreen();
});

test('a page whose title stands above its picture has it once', async () => {
  const texts = { itemTitle: 'Title', itemSubtitle: 'Subtitle', itemType: 'default', width: 300 };
  await renderInKit(
    <>
      <SwipeItem {...texts} headerAboveImage testID="above" />
      <SwipeItem {...texts} truncateSubtitle={false} testID="below" />
    </>,
  );
  expect(screen.getAllByText('Title')).toHaveLength(2);
  expect(screen.getByTestId('above-title')).toBeOnTheScreen();
  expect(screen.getByTestId('below-page-header-title')).toBeOnTheScreen();
  expect(screen.getByTestId('above-page-header-subtitle')).toHaveProp('numberOfLines', 3);
  expect(screen.getByTestId('below-page-header-subtitle')).not.toHaveProp('numberOfLines', 3);
});

test('a drawing behind a page fills the window', async () => {
  const draw = jest.fn(() => null);
  await renderInKit(<InterstitialScreen backgroundImage={draw} />);
  expect(draw.mock.lastCall).toEqual([{ width: 750, height: 1334 }, undefined]);
});

test('an outcome has a button only if there is a way on', async () => {
  const onContinue = jest.fn();
  const { events, rerender } = await renderInKit(
    <LowContentInterstitialTemplate
      title="Done"
      onContinue={onContinue}
      primaryAnalyticsKey="Next"
      testID="page"
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(events).toEqual([['Next: Clicked', expect.anything()]]);
  await rerender(<LowContentInterstitialTemplate title="Done" onContinue={null} testID="page" />);
  expect(screen.queryByRole('button')).toBeNull();
});
