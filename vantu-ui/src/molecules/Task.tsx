import type { ReactNode } from 'react';
import type { AnalyticsPair } from '../analytics/AnalyticsContext';
import { Box } from '../atoms/Box';
import { Pipe } from '../atoms/Pipe';
import { Text } from '../atoms/Text';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import { getProductColor } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';
import { Card } from './cards/Card';
import { SmallCell } from './cells/baseCells';

const TASK_HEIGHT = 64;

/** Carousels of tasks are as high. On an enlarged page a task needs more lines. */
export const useTaskHeight = () => (useIsEnlarged() ? 2.5 * TASK_HEIGHT : TASK_HEIGHT);

/** Lower than a card of a set height, which would cut off the ring of who comes by the keyboard. */
const LOW_CELL = { minHeight: 0, paddingVertical: 'tiny' } as const;

interface TaskProps {
  header: string;
  subHeader?: string;
  product?: ProductName;
  /** "wrap" makes the card as high as its text. */
  height?: number | 'wrap';
  width?: number;
  /** Stands in place of the accent bar. */
  LeftIcon?: ReactNode;
  onPress?: () => void;
  multilinePrimaryLabel?: boolean;
  multilineSecondaryLabel?: boolean;
  analytics?: AnalyticsPair;
  testID?: string;
}

/** Invites people to their next step. */
export function Task(props: TaskProps) {
  const usualHeight = useTaskHeight();
  const {
    header,
    subHeader,
    product = 'Brand',
    width,
    height = usualHeight,
    LeftIcon,
    onPress,
    analytics,
    multilinePrimaryLabel,
    multilineSecondaryLabel,
    testID,
  } = props;
  const accent = getProductColor({ product, variant: 'ExtraDark' }).themeColorKey;
  const surface = getProductColor({ product, variant: 'ExtraLight' }).themeColorKey;
  return (
    <Card
      variant="flat"
      backgroundColor={surface}
      width={width}
      maxWidth="100%"
      height={height === 'wrap' ? undefined : height}
      justifyContent="center"
      accessible={false}
      onPress={onPress}
      analytics={analytics}
      testID={`${testID}-container`}
    >
      <Box flexDirection="row">
        {LeftIcon ? (
          <Box marginEnd="xs" justifyContent="center">
            {LeftIcon}
          </Box>
        ) : (
          <Pipe
            accentColor={accent}
            marginRight="xs"
            marginVertical="s"
            testID={`${testID}-pipe`}
          />
        )}
        <Box flex={1}>
          <SmallCell
            {...(height !== 'wrap' && LOW_CELL)}
            chevronColor={accent}
            leftColumnPrimaryLabel={{ text: header, color: accent }}
            LeftColumnSecondary={
              subHeader ? (
                <Text
                  variant="title-xs-medium"
                  color={accent}
                  numberOfLines={multilineSecondaryLabel ? undefined : 1}
                  testID={`${testID}-subheader`}
                >
                  {subHeader}
                </Text>
              ) : null
            }
            multilinePrimaryLabel={multilinePrimaryLabel}
            multilineSecondaryLabel={multilineSecondaryLabel}
            onPress={onPress}
            analytics={analytics}
            testID={testID}
          />
        </Box>
      </Box>
    </Card>
  );
}

interface TaskCarouselCellProps
  extends Pick<TaskProps, 'header' | 'onPress' | 'testID' | 'product' | 'width' | 'analytics'> {
  subheader?: string;
  leftIcon?: TaskProps['LeftIcon'];
}

export const TaskCarouselCell = (props: TaskCarouselCellProps) => {
  const { subheader, leftIcon, width = 300, ...rest } = props;
  return <Task {...rest} subHeader={subheader} LeftIcon={leftIcon} width={width} />;
};
