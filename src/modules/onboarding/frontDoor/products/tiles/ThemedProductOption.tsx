import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useFrontDoorProductOptionTheme } from './useFrontDoorProductOptionTheme';

type Layout = {
  container: BoxProps;
  texts: BoxProps;
  title: TextVariant;
};

/** "card" is a line of its own, "tall" a poster, and "box" shares a row with others. */
const LAYOUTS = {
  card: {
    container: { flexDirection: 'row', alignItems: 'center', gap: 'm' },
    texts: { flex: 1 },
    title: 'title-s-bold-corvel',
  },
  tall: {
    container: { minHeight: 220, justifyContent: 'space-between', gap: 'l' },
    texts: {},
    title: 'title-l-bold-corvel',
  },
  box: {
    container: { flex: 1, minHeight: 150, justifyContent: 'space-between', gap: 'm' },
    texts: {},
    title: 'title-s-bold-corvel',
  },
} satisfies Record<string, Layout>;

export interface FrontDoorProductOptionProps {
  product: ProductName;
  productNameEyebrow?: string;
  productName: string;
  productDescription: string;
  PrimaryIconName: IconName;
  SecondaryIconName?: IconName;
  gradientEnabled?: boolean;
  borderEnabled?: boolean;
  variant?: keyof typeof LAYOUTS;
  marginBottom?: SpacingKey;
  flex?: number;
  onPress: () => void;
  testID: string;
}

/** A product to start with, in the product's own colours. */
export function FrontDoorProductOption(props: FrontDoorProductOptionProps) {
  const {
    productNameEyebrow,
    productName,
    productDescription,
    variant = 'card',
    gradientEnabled = false,
    borderEnabled = true,
    marginBottom = 'm',
    product,
    flex,
    onPress,
    testID,
    PrimaryIconName,
    SecondaryIconName,
  } = props;
  const theme = useFrontDoorProductOptionTheme(product);
  const { colors } = useDesignTheme();
  const { container, texts, title } = LAYOUTS[variant];
  const start = colors[theme.gradientStartColor];
  const end = colors[gradientEnabled ? theme.gradientEndColor : theme.gradientStartColor];
  return (
    <PressableContainer
      flex={flex}
      marginBottom={marginBottom}
      accessibilityLabel={[productNameEyebrow, productName, productDescription]
        .filter(Boolean)
        .join('. ')}
      onPress={onPress}
      analytics={[`FrontDoor${product}Option`]}
      testID={testID}
    >
      <GradientBox
        colors={[start, end]}
        padding="m"
        borderRadius={16}
        borderWidth={borderEnabled ? 1 : 0}
        borderColor={theme.borderColor}
        {...container}
      >
        <Box flexDirection="row" justifyContent="space-between" alignItems="center">
          <VANTUIcon name={PrimaryIconName} size="l" color={theme.accentColor} />
          {variant === 'card' ? null : <Forward name={SecondaryIconName} />}
        </Box>
        <Box gap="tiny" {...texts}>
          {productNameEyebrow ? (
            <Text variant="eyebrow-micro-bold" color={theme.accentColor}>
              {productNameEyebrow}
            </Text>
          ) : null}
          <Text variant={title}>{productName}</Text>
          <Text variant="body-s-regular" color="contentSecondary">
            {productDescription}
          </Text>
        </Box>
        {variant === 'card' ? <Forward name={SecondaryIconName} /> : null}
      </GradientBox>
    </PressableContainer>
  );
}

const Forward = ({ name = 'GenericChevronRight' }: { name?: IconName }) => (
  <VANTUIcon name={name} size="s" color="contentTertiary" />
);
