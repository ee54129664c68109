import { isValidElement, type ReactNode } from 'react';
import type { AnalyticsPair } from '../analytics/AnalyticsContext';
import { Box, type BoxProps } from '../atoms/Box';
import { Link } from '../atoms/Link';
import { Text } from '../atoms/Text';
import { getProductColor } from '../theme/getProductColor';
import type { SECTION_TITLES } from '../theme/lists';
import type { ProductName } from '../theme/productNames';
import { useDesignTheme } from '../theme/useDesignTheme';

export type SectionTitleSize = Exclude<
  keyof typeof SECTION_TITLES.sectionTitleTextSizes,
  'defaults'
>;

interface SectionTitleProps extends BoxProps {
  size?: SectionTitleSize;
  title: ReactNode;
  subtitle?: ReactNode;
  skeleton?: boolean;
  link?: string;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  /** Whose colour the link takes. */
  product?: ProductName;
  leftNode?: ReactNode;
  /** A text or a `SectionTitleRightLabel`. */
  rightNode?: ReactNode;
}

/** As wide as most titles: a link that leaves less goes below. */
const TITLE = 110;

/** Heads a list or a page's part, with room for a link at its end. */
export function SectionTitle(props: SectionTitleProps) {
  const {
    size = 'big',
    title,
    subtitle,
    skeleton,
    link,
    onPress,
    analytics,
    product = 'Brand',
    leftNode,
    rightNode,
    testID,
    ...rest
  } = props;
  const { sectionTitleBoxSizes, sectionTitleTextSizes, sectionSubtitleTextSizes } =
    useDesignTheme();
  assertRightNode(rightNode);
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="flex-end"
      {...sectionTitleBoxSizes.defaults}
      {...sectionTitleBoxSizes[size]}
      {...rest}
    >
      {leftNode}
      <Box flexGrow={1} flexShrink={1} flexBasis={TITLE}>
        <Text
          {...sectionTitleTextSizes.defaults}
          {...sectionTitleTextSizes[size]}
          accessibilityRole="header"
          skeleton={skeleton}
          skeletonOptions={{ width: '45%' }}
          testID={`${testID}-title`}
        >
          {size === 'tiny' && typeof title === 'string' ? title.toUpperCase() : title}
        </Text>
        {subtitle ? (
          <Text
            {...sectionSubtitleTextSizes.defaults}
            {...sectionSubtitleTextSizes[size]}
            skeleton={skeleton}
            skeletonOptions={{ width: '30%' }}
            testID={`${testID}-subtitle`}
          >
            {subtitle}
          </Text>
        ) : null}
      </Box>
      {rightNode || link ? (
        <Box flexDirection="row" alignItems="center" justifyContent="center">
          {typeof rightNode === 'string' ? (
            <Text variant="title-xs-medium">{rightNode}</Text>
          ) : (
            rightNode
          )}
          {link ? (
            <Link
              label={link}
              variant="title-xs-medium"
              onPress={onPress}
              analytics={analytics}
              product={product}
              skeleton={skeleton}
              skeletonOptions={{ width: 50 }}
              testID={testID}
            />
          ) : null}
        </Box>
      ) : null}
    </Box>
  );
}

function assertRightNode(node: ReactNode) {
  if (!isValidElement(node) || node.type === SectionTitleRightLabel) return;
  const name = typeof node.type === 'string' ? node.type : node.type.name;
  throw new Error(`SectionTitle: rightNode must be a SectionTitleRightLabel, received ${name}`);
}

interface SectionTitleRightLabelProps {
  label: string;
  product?: ProductName;
  skeleton?: boolean;
  testID?: string;
}

export const SectionTitleRightLabel = (props: SectionTitleRightLabelProps) => (
  <Text
    variant="title-xs-medium"
    color={getProductColor({ product: props.product ?? 'Brand', variant: 'Primary' }).themeColorKey}
    skeleton={props.skeleton}
    skeletonOptions={{ width: 50 }}
    testID={`${props.testID}-right-label`}
  >
    {props.label}
  </Text>
);
