import { useResponsiveProp } from '@shopify/restyle';
import type { TextVariant } from '../theme/typography';
import { useDesignTheme } from '../theme/useDesignTheme';
import type { Theme } from '../theme/vantuThemeConfig';
import { Box, type BoxProps } from './Box';
import { Skeleton, type SkeletonProps } from './Skeleton';
import type { TextStyleProps } from './ThemedText';

export interface TextSkeletonProps extends Omit<BoxProps, 'children'> {
  numberOfLines?: number;
  /** For a text that has a height of its own instead of its variant's. */
  lineHeight?: number;
  skeletonOptions?: SkeletonProps;
  variant?: TextStyleProps['variant'];
}

export function TextSkeleton(props: TextSkeletonProps) {
  const {
    flex,
    numberOfLines = 1,
    skeletonOptions,
    variant = 'title-s-regular',
    ...others
  } = props;
  const { lineHeight, ...rest } = others;
  const { textVariants } = useDesignTheme();
  const name = useResponsiveProp<Theme, TextVariant>(variant);
  const { lineHeight: variantLineHeight } = textVariants[name ?? 'title-s-regular'];
  const height = (lineHeight ?? variantLineHeight) * numberOfLines;
  return (
    <Box flex={flex} {...rest}>
      <Skeleton borderRadius={4} {...skeletonOptions} height={height} />
    </Box>
  );
}
