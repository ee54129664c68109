import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

const BAR_WIDTHS = { eyebrow: 96, title: 176, subheader: 88 };

export interface BankCardHeaderProps {
  /** The product. */
  eyebrow?: string;
  eyebrowAccessibilityLabel?: string;
  /** Without the weight of a heading. */
  simpleEyebrow?: boolean;
  header?: ReactNode;
  /** The amount that customers look for. */
  title?: ReactNode;
  subheader?: ReactNode;
  customSubheader?: ReactNode;
  /** A ring, a gauge or an icon. */
  rightNode?: ReactNode;
  /** Draws bars in place of the `skeletonLabels`; what these say is then the bars' test ids. */
  skeleton?: boolean;
  skeletonLabels?: readonly (keyof typeof BAR_WIDTHS)[];
}

/** What a product card says first. */
export function BankCardHeader(props: BankCardHeaderProps) {
  const { eyebrow, eyebrowAccessibilityLabel, simpleEyebrow, header, title, rightNode } = props;
  const { subheader, customSubheader, skeleton, skeletonLabels = [] } = props;
  const barWidth = (label: keyof typeof BAR_WIDTHS) =>
    skeleton && skeletonLabels.includes(label) ? BAR_WIDTHS[label] : undefined;
  return (
    <Box flexDirection="row" alignItems="center" gap="m">
      <Box flex={1}>
        <Line
          variant={simpleEyebrow ? 'title-xs-regular' : 'title-xs-medium'}
          color="contentSecondary"
          accessibilityLabel={eyebrowAccessibilityLabel}
          marginBottom="tiny"
          barWidth={barWidth('eyebrow')}
        >
          {eyebrow}
        </Line>
        {header}
        <Line variant="title-xxl-bold" color="contentPrimary" barWidth={barWidth('title')}>
          {title}
        </Line>
        {customSubheader ?? (
          <Line
            variant="title-xs-regular"
            color="contentSecondary"
            barWidth={barWidth('subheader')}
          >
            {subheader}
          </Line>
        )}
      </Box>
      {rightNode}
    </Box>
  );
}

type LineProps = Omit<TextProps, 'variant'> & { variant: TextVariant; barWidth?: number };

function Line({ barWidth, children, ...text }: LineProps) {
  const { textVariants } = useDesignTheme();
  const words = typeof children === 'string' ? children : undefined;
  if (!barWidth) return words ? <Text {...text}>{words}</Text> : children;
  // A bar as high as the letters, on a line as high as the text's.
  const { fontSize, lineHeight } = textVariants[text.variant];
  return (
    <Box height={lineHeight} justifyContent="center" marginBottom={text.marginBottom}>
      <Skeleton width={barWidth} height={fontSize} borderRadius={4} testID={words} />
    </Box>
  );
}
