import { Box, type BoxProps } from '../../atoms/Box';
import { Skeleton, type SkeletonProps } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';

export interface HighlightProps extends BoxProps {
  color?: ColorKey;
  skeleton?: boolean;
  skeletonOptions?: SkeletonProps;
}

/** A small pill that lifts a value out of its line. */
export function Highlight(props: HighlightProps) {
  const {
    backgroundColor = 'backgroundTertiary',
    color = 'contentSecondary',
    skeleton,
    skeletonOptions,
    children,
    ...rest
  } = props;
  if (skeleton) {
    return <Skeleton {...rest} borderRadius={4} {...skeletonOptions} height={16} />;
  }
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      borderRadius={4}
      paddingHorizontal="tiny"
      backgroundColor={backgroundColor}
      {...rest}
    >
      <Text variant="title-xs-medium" color={color} numberOfLines={1}>
        {children}
      </Text>
    </Box>
  );
}

/** A pill under a line of a cell. */
export const CellHighlight = (props: HighlightProps) => (
  <Highlight marginTop="tiny" alignSelf="flex-start" {...props} />
);
