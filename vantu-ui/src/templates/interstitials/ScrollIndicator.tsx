/*
 * Shows either a title with an icon below it or, without a title, animated arrows. The product
 * comes from the surrounding context instead of a prop, and both forms receive it.
 */
import { Box } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { useProductContext } from '../../organisms/interstitial/ProductProvider';
import type { ColorKey } from '../../theme/colors';
import { AnimatedArrows } from './AnimatedArrows';

interface ScrollIndicatorProps {
  /**
   * An empty string counts as absent and gives the arrows. The icon's name and colour and the text
   * variant matter only when there is a title.
   */
  title?: string;
  iconName?: IconName;
  /** The product's own colour when absent. */
  iconColor?: ColorKey;
  textVariant?: TextProps['variant'];
  testID?: string;
}

/** Says that a page goes on below, in words or by arrows. */
export function ScrollIndicator(props: ScrollIndicatorProps) {
  const {
    title,
    iconName = 'GenericChevronDown',
    iconColor,
    testID,
    textVariant = 'title-s-medium',
  } = props;
  // Read before the choice between the two forms, as a hook has to run in each render.
  const product = useProductContext();
  return (
    <Box marginBottom="l" marginHorizontal="mega">
      <Box alignItems="center">
        {title ? (
          <>
            <Text variant={textVariant} textAlign="center">
              {title}
            </Text>
            <VANTUIcon
              name={iconName}
              color={iconColor}
              product={product}
              testID={`${testID}-icon`}
            />
          </>
        ) : (
          <AnimatedArrows product={product} testID={`${testID}-animated-arrows`} />
        )}
      </Box>
    </Box>
  );
}
