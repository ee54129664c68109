/*
 * Places up to three parts below each other: a wordmark, a title and a subtitle. Each is drawn
 * only when its text is given, and each has its own colour; what remains of the props goes to the
 * box around them. The product's name comes from the props, not from a `ProductProvider`.
 */
import { Box, type BoxProps } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { Text, type TextProps } from '../../atoms/Text';
import { ProductDualText } from '../../molecules/ProductDualText';
import type { ColorKey } from '../../theme/colors';
import type { SpacingKey } from '../../theme/spacing';

export interface InterstitialCopyHeaderProps extends BoxProps {
  /** The thin part of the wordmark at the top; without it there is no wordmark. */
  productName?: string;
  /**
   * The first part of the wordmark, drawn only along with `productName`; alone it shows nothing.
   */
  productTitle?: string;
  productTitleColor?: ColorKey;
  /**
   * Room below the wordmark, on top of the `s` padding that is there anyway.
   */
  productTitleSpacing?: SpacingKey;
  plusIcon?: boolean;
  /**
   * Gives the plus the colour of the wordmark; when false, no colour is passed and
   * `ProductDualText` decides.
   */
  plusIconColorMatch?: boolean;
  headerTitle?: string;
  headerTitleColor?: ColorKey;
  headerTitleVariant?: TextProps['variant'];
  headerTitleNumberOfLines?: number;
  headerSubtitle?: string;
  headerSubtitleColor?: ColorKey;
  headerSubtitleVariant?: TextProps['variant'];
  headerSubtitleNumberOfLines?: number;
}

/** A page's title and subtitle in the middle, below the wordmark of the product they are about. */
export function InterstitialCopyHeader(props: InterstitialCopyHeaderProps) {
  const {
    productName,
    productTitle = 'tamlo',
    productTitleColor = 'primaryB',
    productTitleSpacing = 'none',
    plusIcon,
    plusIconColorMatch = true,
    headerTitle,
    headerTitleColor = 'primaryB',
    headerTitleVariant = 'title-xl-bold',
    headerTitleNumberOfLines,
    headerSubtitle,
    headerSubtitleColor = 'primaryB',
    headerSubtitleVariant = 'title-s-regular',
    headerSubtitleNumberOfLines,
    testID,
    ...rest
  } = props;
  // The wordmark bears the bare `testID`, the title and the subtitle bear it with `-title` and
  // `-subtitle`, and the box itself gets none. The subtitle's top margin stays even where there is
  // no title above it.
  return (
    <Box paddingHorizontal="xxl" {...rest}>
      {productName ? (
        <>
          <Box paddingBottom="s">
            <ProductDualText
              text={productTitle}
              textSuffix={productName}
              textColor={productTitleColor}
              textSuffixColor={productTitleColor}
              plusIcon={plusIcon}
              plusColor={plusIconColorMatch ? productTitleColor : undefined}
              justify="center"
              size="l"
              accessibilityRole="header"
              testID={testID}
            />
          </Box>
          <Spacer vertical={productTitleSpacing} />
        </>
      ) : null}
      {headerTitle ? (
        <Text
          accessibilityRole="header"
          textAlign="center"
          color={headerTitleColor}
          variant={headerTitleVariant}
          numberOfLines={headerTitleNumberOfLines}
          testID={`${testID}-title`}
        >
          {headerTitle}
        </Text>
      ) : null}
      {headerSubtitle ? (
        <Text
          marginTop="xs"
          textAlign="center"
          color={headerSubtitleColor}
          variant={headerSubtitleVariant}
          numberOfLines={headerSubtitleNumberOfLines}
          testID={`${testID}-subtitle`}
        >
          {headerSubtitle}
        </Text>
      ) : null}
    </Box>
  );
}
