/*
 * Fakes a gradient border with two nested boxes: the outer one paints the gradient, and its thin
 * padding lets it show around the inner one. Other box props go to the inner box after its
 * defaults, so a caller can override them.
 */
import { Box, type BoxProps } from '../../atoms/Box';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { GradientBox } from '../GradientBox';

interface GradientBorderCardProps extends BoxProps {
  borderColors: readonly string[];
}

/** A card whose border runs through several colours. */
export function GradientBorderCard({ borderColors, testID, ...content }: GradientBorderCardProps) {
  // The inner corner is 1 tighter to follow the outer curve: 16 outside gives 15 inside.
  const { borderRadius } = useDesignTheme().cardVariants.defaults;
  return (
    <GradientBox
      colors={borderColors}
      useAngle
      angle={120}
      padding="_border_width"
      borderRadius={borderRadius}
      testID={testID}
    >
      <Box
        backgroundColor="backgroundSecondary"
        borderRadius={borderRadius - 1}
        overflow="hidden"
        {...content}
      />
    </GradientBox>
  );
}
