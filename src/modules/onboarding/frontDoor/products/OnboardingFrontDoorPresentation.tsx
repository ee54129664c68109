/*
 * Draws the choice of a product from what useFrontDoorOffer returns. The first product gets a
 * prominent tile of its own and the others share the box below it, while one flag picks the kind
 * of tile for them all. A press only reports the product to the caller, which decides what to
 * start.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ProductType } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { lookOf } from './productLooks';
import { FrontDoorProductOption as SizedProductOption } from './tiles/SizedProductOption';
import { FrontDoorProductOption as ThemedProductOption } from './tiles/ThemedProductOption';
import { useFrontDoorOffer } from './useFrontDoorOffer';
import '../strings';

interface Props {
  onProductSelection: (selection: { productType: ProductType }) => void;
  /** For a card bought in the partner's store. */
  onActivateFlowSelection: () => void;
}

/** What to start with: a product, or the card that the customer has bought already. */
export function OnboardingFrontDoorPresentation(props: Props) {
  const { onProductSelection, onActivateFlowSelection } = props;
  const { isNewPresentation, products, canActivateCard } = useFrontDoorOffer();
  // The order of the list decides the layout: with banking, credit insights and Tamlo, banking
  // stands on top and the other two go below. An empty list leaves first undefined, and no tile is
  // drawn.
  const [first, ...others] = products;
  // Both kinds live at module level and take the same props. A component declared in here would be
  // a new type on each render, and React would remount its tiles.
  const Tile = isNewPresentation ? NewTile : OldTile;
  const tileOf = (productType: ProductType, isFirst: boolean) => (
    <Tile
      key={productType}
      productType={productType}
      isFirst={isFirst}
      onPress={() => onProductSelection({ productType })}
    />
  );

  return (
    <ScrollLayout
      backgroundColor={isNewPresentation ? 'productBrand2ExtraDark' : undefined}
      testID="onboarding-front-door"
    >
      <PageTitle
        title={templateTs1('frontDoorTitle')}
        subtitle={templateTs1('frontDoorSubtitle')}
      />
      <Box gap="s" marginTop="xs">
        {first ? tileOf(first, true) : null}
        <Box flexDirection={useIsEnlarged() ? 'column' : 'row'} gap="s">
          {others.map((product) => tileOf(product, false))}
        </Box>
      </Box>
      {canActivateCard ? (
        <Button
          variant="tertiary"
          onPress={onActivateFlowSelection}
          analytics={['FrontDoorActivateCardButton']}
          testID="front-door-activate-card"
        >
          {templateTs1('frontDoorActivateCard')}
        </Button>
      ) : null}
    </ScrollLayout>
  );
}

type TileProps = { productType: ProductType; isFirst: boolean; onPress: () => void };

/**
 * A product without a look gives no tile, and NewTile does the same, so an offered product needs
 * an entry in productLooks to be seen.
 */
function OldTile({ productType, isFirst, onPress }: TileProps) {
  const look = lookOf(productType);
  return look ? (
    <SizedProductOption
      {...look}
      size={isFirst ? 'regular' : 'small'}
      productButtonLabel={templateTs1('frontDoorGetStarted')}
      onPress={onPress}
      testID={`front-door-${productType}`}
    />
  ) : null;
}

/**
 * The tiles after the first get flex 1, which gives them equal widths when they stand in a row.
 * They drop their bottom margin, as the gap of the surrounding box spaces them.
 */
function NewTile({ productType, isFirst, onPress }: TileProps) {
  const look = lookOf(productType);
  return look ? (
    <ThemedProductOption
      {...look}
      variant={isFirst ? 'tall' : 'card'}
      gradientEnabled
      flex={isFirst ? undefined : 1}
      marginBottom="none"
      onPress={onPress}
      testID={`front-door-${productType}`}
    />
  ) : null;
}
