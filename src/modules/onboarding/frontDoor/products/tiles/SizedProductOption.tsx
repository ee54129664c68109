import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { getProductButtonColor, getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface FrontDoorProductOptionProps {
  /** Gives the tile its colours. */
  product: ProductName;
  productName: string;
  productDescription: string;
  PrimaryIconName: IconName;
  SecondaryIconName?: IconName;
  /** "regular" has a button of its own, "small" shares a row with others. */
  size?: 'regular' | 'small';
  productButtonLabel?: string;
  onPress: () => void;
  testID: string;
}

/** A product to start with. The whole tile can be pressed. */
export function FrontDoorProductOption(props: FrontDoorProductOptionProps) {
  const {
    product,
    productName,
    onPress,
    size = 'regular',
    testID,
    productDescription,
    PrimaryIconName,
    SecondaryIconName,
    productButtonLabel,
  } = props;
  const isSmall = size === 'small';
  return (
    <PressableContainer
      flex={isSmall ? 1 : undefined}
      padding="m"
      gap="m"
      borderRadius={16}
      backgroundColor="backgroundSecondary"
      borderWidth={1}
      borderColor="borderPrimary"
      // A tile with a button only widens it.
      accessible={isSmall}
      accessibilityLabel={isSmall ? `${productName}. ${productDescription}` : undefined}
      onPress={onPress}
      analytics={isSmall ? [`FrontDoor${product}Option`] : undefined}
      testID={testID}
    >
      <Box flexDirection="row" justifyContent="space-between" testID="primary-icon-container">
        <CircleWell
          size="front_door_product"
          color={getProductColor({ product, variant: 'ExtraDark' }).themeColorKey}
          testID="primary-icon-circle-well"
        >
          <VANTUIcon
            name={PrimaryIconName}
            color={getProductColor({ product, variant: 'Primary' }).themeColorKey}
            testID="primary-icon"
          />
        </CircleWell>
        {isSmall ? (
          <Box justifyContent="center" testID="secondary-icon-container">
            <VANTUIcon
              name={SecondaryIconName ?? 'GenericChevronRight'}
              color="contentTertiary"
              size="s"
              testID="secondary-icon"
            />
          </Box>
        ) : null}
      </Box>
      <Box gap="tiny" testID="title-subtitle-container">
        <Text
          variant={isSmall ? 'title-custom-18-light-corvel' : 'title-custom-22-light-corvel'}
          testID={`${productName}-product-title`}
        >
          {productName}
        </Text>
        <Text
          variant={isSmall ? 'body-s-regular' : 'body-m-regular'}
          color="contentSecondary"
          testID={`${productName}-product-subtitle`}
        >
          {productDescription}
        </Text>
      </Box>
      {isSmall ? null : (
        <Box testID="bottom-row-container">
          <Button
            color={getProductButtonColor(product)}
            onPress={onPress}
            analytics={['FrontDoorProductOptionButton']}
            testID="bottom-row-container-button"
          >
            {productButtonLabel}
          </Button>
        </Box>
      )}
    </PressableContainer>
  );
}
