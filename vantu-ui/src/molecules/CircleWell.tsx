/*
 * Draws a centred circle in a size named by the theme, filled with one theme colour or with a
 * gradient, and tells its children the diameter through `WellSideContext`. A `color` string goes
 * to the box's background, while a `color` object becomes a list of stops for a `GradientBox` that
 * fills the circle. While `skeleton` is set, a placeholder of the same dimensions stands in for
 * all this, which is also what `RoundSkeleton` gives.
 */
import { Box, type BoxProps } from '../atoms/Box';
import { Skeleton } from '../atoms/Skeleton';
import { WellSideContext } from '../atoms/VANTUIcon';
import type { ColorKey } from '../theme/colors';
import type { GradientKey } from '../theme/gradients';
import type { CIRCLE_WELL } from '../theme/iconSizes';
import { OWN_COLORS } from '../theme/styles';
import { useDesignTheme } from '../theme/useDesignTheme';
import { GradientBox } from './GradientBox';

export type CircleWellSize = keyof typeof CIRCLE_WELL.circleWellSize;

export interface CircleWellGradient {
  colors: GradientKey | readonly ColorKey[];
  useAngle?: boolean;
  /** In degrees, clockwise from straight up. */
  angle?: number;
  /** Where each colour stands, from 0 to 1. */
  locations?: readonly number[];
}

export interface CircleWellProps extends Omit<BoxProps, 'border' | 'borderWidth'> {
  size?: CircleWellSize;
  color?: ColorKey | CircleWellGradient;
  border?: BoxProps;
  /** Counts only with a `border`. */
  borderWidth?: number;
  skeleton?: boolean;
}

/** The round coloured well behind an icon, a picture or a check mark. */
export function CircleWell(props: CircleWellProps) {
  const { size = 'default', color, border, borderWidth = 4, skeleton, children, ...rest } = props;
  const { circleWellSize, colors, gradients } = useDesignTheme();
  const side = circleWellSize[size].width;
  const circle = { width: side, height: side, borderRadius: side / 2 };
  // Comes after the theme hook, so the order of hooks holds when `skeleton` flips. Of the
  // remaining props only `testID` is carried over.
  if (skeleton) return <Skeleton {...circle} testID={rest.testID} />;

  const gradient = typeof color === 'object' ? color : undefined;
  // Stays undefined for a plain colour, which selects the branch without `GradientBox`. Without
  // `locations`, three stops stand at 0, 1/3 and 2/3.
  const stops =
    typeof gradient?.colors === 'string'
      ? gradients[gradient.colors]
      : gradient?.colors.map((key) => colors[key]);
  const content = <WellSideContext value={side}>{children}</WellSideContext>;
  // `border` and then `rest` are spread last, so a width or background given by the caller wins
  // over the one worked out here.
  return (
    <Box
      {...circle}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      backgroundColor={typeof color === 'string' ? color : undefined}
      borderWidth={border ? borderWidth : undefined}
      style={color && OWN_COLORS}
      {...border}
      {...rest}
    >
      {stops ? (
        <GradientBox
          width="100%"
          height="100%"
          alignItems="center"
          justifyContent="center"
          useAngle={gradient?.useAngle ?? true}
          angle={gradient?.angle ?? 135}
          colors={stops}
          locations={gradient?.locations ?? stops.map((_, index) => index / stops.length)}
        >
          {content}
        </GradientBox>
      ) : (
        content
      )}
    </Box>
  );
}

export const RoundSkeleton = ({ size, testID }: Pick<CircleWellProps, 'size' | 'testID'>) => (
  <CircleWell size={size} skeleton testID={testID} />
);
