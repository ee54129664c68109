/*
 * Checks the pieces of an interstitial page through what ends up on the screen: how the product
 * reaches them, how bullets are parted, and how footer buttons and eyebrows treat their props.
 * Pieces that read the product get it from a `ProductProvider` or the page template, except in the
 * first test, where its absence is the point.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '../../atoms/Text';
import { ModularInterstitial } from '../../templates/ModularInterstitial';
import { renderInKit } from '../../testing/renderInKit';
import { BulletPlatter } from './BulletPlatter';
import { PrimaryButton, TertiaryButton } from './footer';
import { Headline } from './Headline';
import { ProductProvider, useProductContext } from './ProductProvider';

const LABEL = 'Go on';
const ProductReader = () => <Text>{useProductContext()}</Text>;

test('a piece that needs a product fails where no page tells it one', async () => {
  // React logs an error thrown while rendering; the spy keeps the expected one out of the output.
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(render(<ProductReader />)).rejects.toThrow(/outside of a ProductProvider/);
  complaint.mockRestore();
});

test('a page without a product belongs to the brand, in all its slots', async () => {
  await renderInKit(<ModularInterstitial Icon={<ProductReader />} Footer={<ProductReader />} />);
  // One match for each slot, `Icon` and `Footer`.
  expect(screen.getAllByText('Brand')).toHaveLength(2);
});

test('a line parts one bullet from the next, and a title may be a node', async () => {
  const item = (id: string) => ({
    id,
    testID: id,
    title: id,
    icon: { name: 'GenericCheck' } as const,
  });
  await renderInKit(
    <ProductProvider product="Cash">
      <BulletPlatter items={[item('a'), { ...item('b'), title: <Text>own</Text> }]} testID="all" />
    </ProductProvider>,
  );
  // Of two items the first has a neighbour below and so a line; the second is last.
  expect(screen.getByTestId('a')).toHaveStyle({ borderBottomWidth: 1 });
  expect(screen.getByTestId('b')).not.toHaveStyle({ borderBottomWidth: 1 });
  expect(screen.getByText('own')).toBeOnTheScreen();
});

test('footer buttons keep their kind, and margins given replace their own', async () => {
  const onPress = jest.fn();
  // A `variant` that the props' type leaves out but a spread can still carry; the button must stay
  // primary.
  const foreign = { variant: 'secondary' };
  await renderInKit(
    <ProductProvider product="Cash">
      <PrimaryButton {...foreign} onPress={onPress} testID="page">
        {LABEL}
      </PrimaryButton>
      <TertiaryButton margins={{ margin: 's' }} onPress={onPress} testID="page">
        {LABEL}
      </TertiaryButton>
    </ProductProvider>,
  );
  expect(screen.getByTestId('page-footer-primary-button')).toBeOnTheScreen();
  // The parent is the box with the margins. `margin` replaces the horizontal one, while the kind's
  // top margin of 4 and the pull of -12 stay, as `margins` names neither side.
  expect(screen.getByTestId('page-footer-tertiary-button').parent).toHaveStyle({
    margin: 12,
    marginTop: 4,
    marginBottom: -12,
  });
});

test('an eyebrow is written in capitals unless told otherwise', async () => {
  await renderInKit(
    <>
      <Headline title="Title" eyebrow="New" testID="a" />
      <Headline title="Title" eyebrow="New" eyebrowUppercased={false} testID="b" />
    </>,
  );
  // `Headline` and `Eyebrow` each add the suffix.
  expect(screen.getByTestId('a-eyebrow-eyebrow')).toHaveTextContent('NEW');
  expect(screen.getByTestId('b-eyebrow-eyebrow')).toHaveTextContent('New');
});
